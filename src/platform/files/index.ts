import { randomUUID } from 'expo-crypto';
import { getDocumentAsync } from 'expo-document-picker';
import { Directory, File, FileMode, Paths } from 'expo-file-system';
import { copyAsync } from 'expo-file-system/legacy';
import { Platform } from 'react-native';
import type { Files } from './contract';

/** An iPhone gives the app's folders another address after an update; what follows the caches folder stays. */
const inCaches = (uri: string) => {
  const rest = uri.split('/Caches/')[1];
  return rest ? new File(Paths.cache, decodeURIComponent(rest)) : null;
};

/** The folders stay: the pickers and the picture cache expect theirs to be there. */
const deleteFiles = (folder: Directory, sparedNames: readonly string[]) => {
  for (const entry of folder.list()) {
    try {
      if (entry instanceof Directory) deleteFiles(entry, sparedNames);
      else if (!sparedNames.includes(entry.name)) entry.delete();
    } catch {
      // The system keeps files there that the app may not touch; the others still go.
    }
  }
};

/** The newer `copy` makes an empty file of one that its cloud sends bit by bit. */
const copyToCache = async (uri: string, name: string) => {
  const [extension = ''] = /\.[a-z\d]+$/i.exec(name) ?? [];
  const copy = new File(Paths.cache, `${randomUUID()}${extension}`);
  await copyAsync({ from: uri, to: copy.uri });
  return copy.uri;
};

export const files: Files = {
  pickDocuments: async ({ multiple = true } = {}) => {
    // Android's picker copies on the thread that draws, which stands still until a cloud has sent the whole file.
    const copiesItself = Platform.OS !== 'android';
    const { canceled, assets } = await getDocumentAsync({ multiple, copyToCacheDirectory: copiesItself });
    if (canceled) return null;
    return Promise.all(
      assets.map(async ({ uri: pickedUri, name, mimeType, size }) => {
        const uri = copiesItself ? pickedUri : await copyToCache(pickedUri, name);
        return { uri, name, type: mimeType ?? 'application/octet-stream', size: size || new File(uri).size };
      }),
    );
  },
  isLocal: (uri) => uri.startsWith('file://'),
  exists: async (localUri) => new File(localUri).exists,
  isReadable: async (localUri) => {
    try {
      const handle = new File(localUri).open(FileMode.ReadOnly);
      try {
        handle.readBytes(1);
      } finally {
        handle.close();
      }
      return true;
    } catch {
      return false;
    }
  },
  reopen: async (uri) => {
    if (new File(uri).exists) return uri;
    const moved = inCaches(uri);
    return moved?.exists ? moved.uri : null;
  },
  forget: async (uri) => {
    const file = new File(uri);
    if (file.exists) file.delete();
  },
  // By name, since an iPhone spells the same folder in several ways.
  clearCache: async (spared) =>
    deleteFiles(
      Paths.cache,
      spared.map((uri) => Paths.basename(uri)),
    ),
};
