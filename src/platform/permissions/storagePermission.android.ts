import { PermissionsAndroid } from 'react-native';
import type { PermissionStatus } from './contract';
import { statusOfAndroid } from './statusOf';

const NAMES = {
  readStorage: PermissionsAndroid.PERMISSIONS.READ_EXTERNAL_STORAGE,
  writeStorage: PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE,
};

export const requestStorage = async (kind: keyof typeof NAMES): Promise<PermissionStatus> =>
  statusOfAndroid(await PermissionsAndroid.request(NAMES[kind]));
