import { Directory, File, Paths } from 'expo-file-system';
import type { CacheFolder } from './contract';

export const cacheFolder = (folderName: string): CacheFolder => ({
  find: (fileName) => {
    const file = new File(Paths.cache, folderName, fileName);
    return file.exists ? { uri: file.uri, size: file.size } : null;
  },
  take: async (localUri, fileName) => {
    const folder = new Directory(Paths.cache, folderName);
    folder.create({ idempotent: true });
    const target = new File(folder, fileName);
    await new File(localUri).move(target, { overwrite: true });
    return target.uri;
  },
  remove: () => {
    const folder = new Directory(Paths.cache, folderName);
    if (folder.exists) folder.delete();
  },
});
