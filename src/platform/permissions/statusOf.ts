import type { PermissionResponse } from 'expo-image-picker';
import type { PermissionStatus as AndroidResult } from 'react-native';
import type { PermissionStatus } from './contract';

export const statusOf = ({ granted, canAskAgain }: PermissionResponse): PermissionStatus => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

export const statusOfAndroid = (result: AndroidResult): PermissionStatus =>
  result === 'never_ask_again' ? 'blocked' : result;
