type CachedFile = { uri: string; size: number };

/** A folder of the app's cache. */
export type CacheFolder = {
  find(fileName: string): CachedFile | null;
  /** Moves a downloaded file in, over any of that name. Gives its new address. */
  take(localUri: string, fileName: string): Promise<string>;
  /** With all that it holds. */
  remove(): void;
};
