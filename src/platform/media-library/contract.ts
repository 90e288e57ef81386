export type MediaLibrary = {
  /** Infinite where the device keeps it to itself. */
  freeBytes(): Promise<number>;
  /** Takes a downloaded file, whose name tells its kind. False when the person doesn't allow it. */
  saveVideo(localUri: string): Promise<boolean>;
  savePhoto(localUri: string): Promise<boolean>;
};
