export type Permission = 'camera' | 'microphone' | 'readStorage' | 'writeStorage';
/** "limited": only some of the photos. "blocked": the phone won't ask the person again. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export type Permissions = {
  /** Asks the person where the phone still may. */
  request(permission: Permission): Promise<PermissionStatus>;
};
