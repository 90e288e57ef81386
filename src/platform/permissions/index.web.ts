import { note } from '../browser/journal';
import { playedPermissions } from '../browser/playedPermissions';
import type { PermissionStatus, Permissions } from './contract';

export type { Permission, PermissionStatus, Permissions } from './contract';

const requestCamera = async (): Promise<PermissionStatus> => {
  // Without a camera there is nothing to allow; the picker says so itself.
  if (!navigator.mediaDevices) return 'granted';
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch (error) {
    return error instanceof DOMException && error.name === 'NotAllowedError' ? 'blocked' : 'granted';
  }
};

export const permissions: Permissions = {
  request: async (permission) => {
    note('permission', permission);
    const played = playedPermissions.get(permission);
    if (played) return played;
    return permission === 'camera' ? requestCamera() : 'granted';
  },
};
