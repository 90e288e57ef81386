import type { PermissionResponse } from 'expo-image-picker';
import type { PermissionStatus } from './contract';

export const statusOf = ({ granted, canAskAgain }: PermissionResponse): PermissionStatus => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};
