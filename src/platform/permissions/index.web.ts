import { note } from '../browser/journal';
import { playedPermissions } from '../browser/playedPermissions';
import type { PermissionStatus, Permissions } from './contract';

export type { Permission, PermissionStatus } from './contract';

const requestDevice = async (wanted: MediaStreamConstraints): Promise<PermissionStatus> => {
  // Without such a device there is nothing to allow; using it fails by itself.
  if (!navigator.mediaDevices) return 'granted';
  try {
    const stream = await navigator.mediaDevices.getUserMedia(wanted);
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
    if (permission === 'camera') return requestDevice({ video: true });
    return permission === 'microphone' ? requestDevice({ audio: true }) : 'granted';
  },
};
