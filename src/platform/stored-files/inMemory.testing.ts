import type { StoredFiles } from './contract';

/** For tests, whose window has no database. */
export const createFilesInMemory = (
  disk = new Map<string, string>(),
  claimedElsewhere = new Set<string>(),
): StoredFiles => {
  const read = (path: string) => {
    const content = disk.get(path);
    if (content === undefined) throw new Error(`There is no file at ${path}`);
    return content;
  };
  return {
    documentsFolder: () => '/documents',
    makeFolder: async () => undefined,
    list: async (folder) =>
      [...disk.keys()].filter((path) => path.startsWith(`${folder}/`)).map((path) => path.slice(folder.length + 1)),
    readText: async (path) => read(path),
    writeText: async (path, text) => {
      disk.set(path, text);
    },
    append: async (path, bytes) => {
      disk.set(path, (disk.get(path) ?? '') + String.fromCharCode(...bytes));
    },
    size: async (path) => read(path).length,
    remove: async (path) => {
      disk.delete(path);
    },
    claim: async (path) => !claimedElsewhere.has(path),
  };
};
