import { PermissionsAndroid } from 'react-native';
import type { PermissionStatus } from './contract';

const NAMES = {
  readStorage: PermissionsAndroid.PERMISSIONS.READ_EXTERNAL_STORAGE,
  writeStorage: PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE,
};

export const requestStorage = async (kind: keyof typeof NAMES): Promise<PermissionStatus> => {
  const result = await PermissionsAndroid.request(NAMES[kind]);
  if (result === PermissionsAndroid.RESULTS.GRANTED) return 'granted';
  return result === PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN ? 'blocked' : 'denied';
};
