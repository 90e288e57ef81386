import { requestRecordingPermissionsAsync } from 'expo-audio';
import { requestCameraPermissionsAsync } from 'expo-image-picker';
import { requestForCalls } from './callPermission';
import type { Permissions } from './contract';
import { statusOf } from './statusOf';
import { requestStorage } from './storagePermission';

export type { Permission, PermissionStatus } from './contract';

export const permissions: Permissions = {
  request: async (permission) => {
    if (permission === 'camera') return statusOf(await requestCameraPermissionsAsync());
    if (permission === 'microphone') return statusOf(await requestRecordingPermissionsAsync());
    if (permission === 'phoneState' || permission === 'bluetooth') return requestForCalls(permission);
    return requestStorage(permission);
  },
};
