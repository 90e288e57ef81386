import { chooseFiles } from '../browser/chooseFiles';
import { isStoredFile, readLocalFile } from '../browser/localFile';
import { forgetFile, forgetFilesBut, keepFile, reopenFile } from '../browser/pickedFiles';
import type { Files } from './contract';

const UNKNOWN_TYPE = 'application/octet-stream';

const succeeds = (attempt: Promise<unknown>) =>
  attempt.then(
    () => true,
    () => false,
  );

export const files: Files = {
  pickDocuments: async ({ multiple = true } = {}) => {
    const chosen = await chooseFiles({ multiple });
    if (!chosen) return null;
    return Promise.all(
      chosen.map(async (file) => ({
        uri: await keepFile(file),
        name: file.name,
        type: file.type || UNKNOWN_TYPE,
        size: file.size,
      })),
    );
  },
  isLocal: (uri) => /^(blob|file):/.test(uri),
  // The browser refuses an address whose file is gone.
  exists: (localUri) =>
    isStoredFile(localUri)
      ? succeeds(readLocalFile(localUri))
      : fetch(localUri).then(
          ({ ok }) => ok,
          () => false,
        ),
  isReadable: (localUri) => succeeds(readLocalFile(localUri).then((file) => file.slice(0, 1).arrayBuffer())),
  reopen: reopenFile,
  forget: forgetFile,
  clearCache: forgetFilesBut,
};
