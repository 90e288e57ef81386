import { settleRequest } from './settleRequest';

// A file is its pieces under [path, number], so that a growing clip is not written anew for each of them.
const STORE = 'pieces';

const piecesOf = (path: string) => IDBKeyRange.bound([path, 0], [path, Number.POSITIVE_INFINITY]);

/** Ends when the browser has kept the change: a full disk shows only then. */
const inStore = async <Result>(mode: IDBTransactionMode, work: (store: IDBObjectStore) => Promise<Result>) => {
  const opening = indexedDB.open('stored-files', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await settleRequest(opening);
  try {
    const transaction = database.transaction(STORE, mode);
    const kept = new Promise((resolve, reject) => {
      transaction.oncomplete = resolve;
      transaction.onabort = () => reject(transaction.error);
    });
    const [result] = await Promise.all([work(transaction.objectStore(STORE)), kept]);
    return result;
  } finally {
    database.close();
  }
};

export const readBlob = async (path: string): Promise<Blob> => {
  const pieces: Blob[] = await inStore('readonly', (store) => settleRequest(store.getAll(piecesOf(path))));
  if (pieces.length === 0) throw new Error(`There is no file at ${path}`);
  return new Blob(pieces);
};

export const appendBlob = (path: string, piece: Blob) =>
  inStore('readwrite', async (store) => {
    store.put(piece, [path, await settleRequest(store.count(piecesOf(path)))]);
  });

export const replaceBlob = (path: string, content: Blob | null) =>
  inStore('readwrite', async (store) => {
    store.delete(piecesOf(path));
    if (content) store.put(content, [path, 0]);
  });

export const listBlobs = async (): Promise<string[]> => {
  const keys = await inStore('readonly', (store) => settleRequest(store.getAllKeys()));
  return [...new Set(keys.flatMap((key) => (Array.isArray(key) ? [String(key[0])] : [])))];
};
