import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import type { StoredFiles } from './contract';

const uriOf = (path: string) => `file://${encodeURI(path)}`;
const fileAt = (path: string) => new File(uriOf(path));

export const storedFiles: StoredFiles = {
  documentsFolder: () => decodeURIComponent(Paths.document.uri.replace(/^file:\/\/|\/$/g, '')),
  makeFolder: async (path) => new Directory(uriOf(path)).create({ intermediates: true, idempotent: true }),
  list: async (path) => {
    const folder = new Directory(uriOf(path));
    return folder.exists ? folder.list().map(({ name }) => name) : null;
  },
  readText: (path) => fileAt(path).text(),
  writeText: async (path, text) => {
    const draft = new File(Paths.cache, randomUUID());
    draft.create();
    draft.write(text);
    draft.moveSync(fileAt(path), { overwrite: true });
  },
  append: async (path, bytes) => {
    const file = fileAt(path);
    if (!file.exists) file.create();
    file.write(bytes, { append: true });
  },
  size: async (path) => fileAt(path).size,
  remove: async (path) => {
    const file = fileAt(path);
    if (file.exists) file.delete();
  },
  claim: async () => true,
};
