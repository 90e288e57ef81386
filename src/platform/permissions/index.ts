import { requestCameraPermissionsAsync } from 'expo-image-picker';
import type { Permissions } from './contract';
import { statusOf } from './statusOf';
import { requestStorage } from './storagePermission';

export type { Permission, PermissionStatus, Permissions } from './contract';

export const permissions: Permissions = {
  request: async (permission) =>
    permission === 'camera' ? statusOf(await requestCameraPermissionsAsync()) : requestStorage(permission),
};
