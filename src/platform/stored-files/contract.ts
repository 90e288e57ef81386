/** Files in the app's documents folder, which no clearing of a cache touches. Paths are absolute, without "file://". */
export type StoredFiles = {
  documentsFolder(): string;
  makeFolder(path: string): Promise<void>;
  /** The names in a folder; null when there is no such folder. */
  list(path: string): Promise<string[] | null>;
  readText(path: string): Promise<string>;
  /** A crash leaves the old text or the new one, never a part. */
  writeText(path: string, text: string): Promise<void>;
  /** Makes the file if it is missing. */
  append(path: string, bytes: Uint8Array<ArrayBuffer>): Promise<void>;
  size(path: string): Promise<number>;
  /** A file that is gone already is fine. */
  remove(path: string): Promise<void>;
  /** Keeps a file from other windows of the browser until this one closes. False when another one has it. */
  claim(path: string): Promise<boolean>;
};
