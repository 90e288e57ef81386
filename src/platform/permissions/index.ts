import { requestRecordingPermissionsAsync } from 'expo-audio';
import { requestCameraPermissionsAsync } from 'expo-image-picker';
import type { Permissions } from './contract';
import { statusOf } from './statusOf';
import { requestStorage } from './storagePermission';

export type { Permission, PermissionStatus, Permissions } from './contract';

export const permissions: Permissions = {
  request: async (permission) => {
    if (permission === 'camera') return statusOf(await requestCameraPermissionsAsync());
    if (permission === 'microphone') return statusOf(await requestRecordingPermissionsAsync());
    return requestStorage(permission);
  },
};
