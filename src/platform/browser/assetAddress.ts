import { Asset } from 'expo-asset';

/** Where the browser finds a file that the app carries. */
export const assetAddress = (source: string | number): string =>
  typeof source === 'string' ? source : Asset.fromModule(source).uri;
