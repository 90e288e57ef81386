import { appendBlob, listBlobs, readBlob, replaceBlob } from '../browser/storedBlobs';
import { claimForWindow } from '../browser/windowClaims';
import type { StoredFiles } from './contract';

export const storedFiles: StoredFiles = {
  documentsFolder: () => '/documents',
  // A folder is no more than the beginning of its files' paths.
  makeFolder: async () => undefined,
  list: async (folder) => {
    const inside = (await listBlobs()).filter((path) => path.startsWith(`${folder}/`));
    return inside.length > 0 ? inside.map((path) => path.slice(folder.length + 1)) : null;
  },
  readText: async (path) => (await readBlob(path)).text(),
  writeText: (path, text) => replaceBlob(path, new Blob([text])),
  append: (path, bytes) => appendBlob(path, new Blob([bytes])),
  size: async (path) => (await readBlob(path)).size,
  remove: (path) => replaceBlob(path, null),
  claim: claimForWindow,
};
