/** "phoneState" and "bluetooth" are Android's alone. */
export type Permission = 'camera' | 'microphone' | 'phoneState' | 'bluetooth' | 'readStorage' | 'writeStorage';
/** "limited": only some of the photos. "blocked": the phone won't ask the person again. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export type Permissions = {
  /** Asks the person where the phone still may. */
  request(permission: Permission): Promise<PermissionStatus>;
};
