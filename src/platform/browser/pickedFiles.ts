import { settleRequest } from './settleRequest';

const STORE = 'files';
const LONGEST_STAY = 30 * 24 * 3_600_000;

type KeptFile = { blob: Blob; pickedAt: number };

const openStore = async () => {
  const request = indexedDB.open('picked-files', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(STORE);
  const database = await settleRequest(request);
  return database.transaction(STORE, 'readwrite').objectStore(STORE);
};

const forgetOld = async (store: IDBObjectStore) => {
  const oldest = Date.now() - LONGEST_STAY;
  const keys = await settleRequest(store.getAllKeys());
  for (const key of keys) {
    const file: KeptFile | undefined = await settleRequest(store.get(key));
    if (file && file.pickedAt < oldest) await settleRequest(store.delete(key));
  }
};

/** The browser ignores what follows "#" in such an address; we find the kept file by it. */
const addressOf = (blob: Blob, id: string) => `${URL.createObjectURL(blob)}#${id}`;

/** Keeps a file over a reload and gives the address under which it can be read until then. */
export const keepFile = async (blob: Blob): Promise<string> => {
  const id = crypto.randomUUID();
  const store = await openStore();
  await forgetOld(store);
  const file: KeptFile = { blob, pickedAt: Date.now() };
  await settleRequest(store.put(file, id));
  return addressOf(blob, id);
};

/** An address from before a reload leads nowhere any more; this gives the file's present one, null when it is gone. */
export const reopenFile = async (address: string): Promise<string | null> => {
  const id = address.split('#')[1];
  if (!id) return null;
  const file: KeptFile | undefined = await settleRequest((await openStore()).get(id));
  return file ? addressOf(file.blob, id) : null;
};

export const forgetFile = async (address: string): Promise<void> => {
  const id = address.split('#')[1];
  if (id) await settleRequest((await openStore()).delete(id));
  URL.revokeObjectURL(address);
};

export const forgetFilesBut = async (spared: readonly string[]): Promise<void> => {
  const sparedIds = spared.map((address) => address.split('#')[1]);
  const store = await openStore();
  for (const id of await settleRequest(store.getAllKeys())) {
    if (!sparedIds.includes(String(id))) await settleRequest(store.delete(id));
  }
};
