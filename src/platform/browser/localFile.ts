const SCHEME = 'file://';

/** No browser opens such an address by itself: the file lies in its database. */
export const isStoredFile = (uri: string) => uri.startsWith(SCHEME);

export const readLocalFile = async (uri: string): Promise<Blob> =>
  isStoredFile(uri) ? (await import('./storedBlobs')).readBlob(uri.slice(SCHEME.length)) : (await fetch(uri)).blob();
