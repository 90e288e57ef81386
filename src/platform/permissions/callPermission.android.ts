import { PermissionsAndroid } from 'react-native';
import type { PermissionStatus } from './contract';
import { statusOfAndroid } from './statusOf';

const NAMES = {
  phoneState: PermissionsAndroid.PERMISSIONS.READ_PHONE_STATE,
  bluetooth: PermissionsAndroid.PERMISSIONS.BLUETOOTH_CONNECT,
};

export const requestForCalls = async (kind: keyof typeof NAMES): Promise<PermissionStatus> =>
  statusOfAndroid(await PermissionsAndroid.request(NAMES[kind]));
