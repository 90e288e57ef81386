import { requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import type { PermissionStatus } from './contract';
import { statusOf } from './statusOf';

/** An iPhone knows one permission for its photo library. */
export const requestStorage = async (_kind: 'readStorage' | 'writeStorage'): Promise<PermissionStatus> => {
  const response = await requestMediaLibraryPermissionsAsync();
  return response.accessPrivileges === 'limited' ? 'limited' : statusOf(response);
};
