export type EncryptedText = { iv: Uint8Array<ArrayBuffer>; bytes: ArrayBuffer };

const KEYS = 'keys';
const TEXTS = 'texts';
const OWN_KEY = 'own';

const settle = <Result>(request: IDBRequest<Result>): Promise<Result> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let opening: Promise<IDBDatabase> | undefined;

const open = () => {
  if (!opening) {
    const request = indexedDB.open('secure-store', 1);
    request.onupgradeneeded = () => {
      request.result.createObjectStore(KEYS);
      request.result.createObjectStore(TEXTS);
    };
    opening = settle(request);
    opening.catch(() => {
      opening = undefined;
    });
  }
  return opening;
};

const storeOf = async (name: string, mode: IDBTransactionMode) =>
  (await open()).transaction(name, mode).objectStore(name);

export const readText = async (name: string): Promise<EncryptedText | undefined> =>
  settle((await storeOf(TEXTS, 'readonly')).get(name));

export const writeText = async (name: string, text: EncryptedText) => {
  await settle((await storeOf(TEXTS, 'readwrite')).put(text, name));
};

export const removeText = async (name: string) => {
  await settle((await storeOf(TEXTS, 'readwrite')).delete(name));
};

export const readKey = async (): Promise<CryptoKey | undefined> =>
  settle((await storeOf(KEYS, 'readonly')).get(OWN_KEY));

/** Another tab may have been first: its key then stays, and is given. */
export const keepKey = async (made: CryptoKey): Promise<CryptoKey> => {
  const keys = await storeOf(KEYS, 'readwrite');
  const earlier: CryptoKey | undefined = await settle(keys.get(OWN_KEY));
  if (earlier) return earlier;
  await settle(keys.put(made, OWN_KEY));
  return made;
};
