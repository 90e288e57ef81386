type PickedDocument = { uri: string; name: string; type: string; size: number };

export type Files = {
  /** Any kind of file, copied to where the app may read it later. Null when cancelled; fails when a copy fails. */
  pickDocuments(options?: { multiple?: boolean }): Promise<PickedDocument[] | null>;
  /** Whether an address names a file of this device, which no server is asked for. */
  isLocal(uri: string): boolean;
  exists(localUri: string): Promise<boolean>;
  /** Tries the file's first byte. */
  isReadable(localUri: string): Promise<boolean>;
  /** Where a picked file of an earlier run is now; null when it is gone. */
  reopen(uri: string): Promise<string | null>;
  /** Gives the room of a picked file back. */
  forget(uri: string): Promise<void>;
  /** Deletes all in the app's cache but these files. */
  clearCache(spared: readonly string[]): Promise<void>;
};
