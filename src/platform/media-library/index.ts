import { Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import type { MediaLibrary } from './contract';

/** Below this Android version the package writes the file itself, and may only with the permission. */
const ADDS_WITHOUT_PERMISSION = 30;
const WRITE_ONLY = true;

const mayAdd = async () =>
  (Platform.OS === 'android' && Platform.Version >= ADDS_WITHOUT_PERMISSION) ||
  (await requestPermissionsAsync(WRITE_ONLY, [])).granted;

const save = async (localUri: string) => {
  if (!(await mayAdd())) return false;
  await Asset.create(localUri);
  return true;
};

export const mediaLibrary: MediaLibrary = {
  freeBytes: () => Paths.availableDiskSpace,
  saveVideo: save,
  savePhoto: save,
};
