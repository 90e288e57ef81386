import { settleRequest } from '../browser/settleRequest';

type EncryptedText = { iv: Uint8Array<ArrayBuffer>; bytes: ArrayBuffer };

const KEYS = 'keys';
const TEXTS = 'texts';
const OWN_KEY = 'own';

let opening: Promise<IDBDatabase> | undefined;

const open = () => {
  if (!opening) {
    const request = indexedDB.open('secure-store', 1);
    request.onupgradeneeded = () => {
      request.result.createObjectStore(KEYS);
      request.result.createObjectStore(TEXTS);
    };
    opening = settleRequest(request);
    opening.catch(() => {
      opening = undefined;
    });
  }
  return opening;
};

const storeOf = async (name: string, mode: IDBTransactionMode) =>
  (await open()).transaction(name, mode).objectStore(name);

export const readText = async (name: string): Promise<EncryptedText | undefined> =>
  settleRequest((await storeOf(TEXTS, 'readonly')).get(name));

export const writeText = async (name: string, text: EncryptedText) => {
  await settleRequest((await storeOf(TEXTS, 'readwrite')).put(text, name));
};

export const removeText = async (name: string) => {
  await settleRequest((await storeOf(TEXTS, 'readwrite')).delete(name));
};

export const readKey = async (): Promise<CryptoKey | undefined> =>
  settleRequest((await storeOf(KEYS, 'readonly')).get(OWN_KEY));

/** Another tab may have been first: its key then stays, and is given. */
export const keepKey = async (made: CryptoKey): Promise<CryptoKey> => {
  const keys = await storeOf(KEYS, 'readwrite');
  const earlier: CryptoKey | undefined = await settleRequest(keys.get(OWN_KEY));
  if (earlier) return earlier;
  await settleRequest(keys.put(made, OWN_KEY));
  return made;
};
