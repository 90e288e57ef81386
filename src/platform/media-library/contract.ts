export type MediaLibrary = {
  /** Infinite where the device keeps it to itself. */
  freeBytes(): number;
  /** Takes a downloaded file away, whose name tells its kind. False when the person doesn't allow it. */
  saveVideo(localUri: string): Promise<boolean>;
  /** These two leave the file where it is. */
  copyVideo(localUri: string): Promise<boolean>;
  copyPhoto(localUri: string): Promise<boolean>;
};
