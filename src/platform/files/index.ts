import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import type { Files } from './contract';

export type { Files, PickedDocument } from './contract';

/** An iPhone gives the app's folders another address after an update; what follows the caches folder stays. */
const inCaches = (uri: string) => {
  const rest = uri.split('/Caches/')[1];
  return rest ? new File(Paths.cache, decodeURIComponent(rest)) : null;
};

export const files: Files = {
  pickDocuments: async ({ multiple = true } = {}) => {
    const { canceled, assets } = await getDocumentAsync({ multiple, copyToCacheDirectory: true });
    if (canceled) return null;
    return assets.map(({ uri, name, mimeType, size }) => ({
      uri,
      name,
      type: mimeType ?? 'application/octet-stream',
      size: size ?? new File(uri).size,
    }));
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
};
