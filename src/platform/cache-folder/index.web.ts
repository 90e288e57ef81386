import type { CacheFolder } from './contract';

const withoutName = (uri: string) => uri.split('#')[0] ?? '';

export const cacheFolder = (_folderName: string): CacheFolder => {
  const files = new Map<string, Blob>();
  const addresses: string[] = [];

  // A new one each time: whoever saves the file ends its address afterwards.
  const addressOf = (file: Blob, fileName: string) => {
    const address = URL.createObjectURL(file);
    addresses.push(address);
    return `${address}#${fileName.replace(/^[^.]*/, 'file')}`;
  };

  return {
    find: (fileName) => {
      const file = files.get(fileName);
      return file ? { uri: addressOf(file, fileName), size: file.size } : null;
    },
    take: async (localUri, fileName) => {
      const file = await (await fetch(localUri)).blob();
      URL.revokeObjectURL(withoutName(localUri));
      files.set(fileName, file);
      return addressOf(file, fileName);
    },
    remove: () => {
      files.clear();
      for (const address of addresses.splice(0)) URL.revokeObjectURL(address);
    },
  };
};
