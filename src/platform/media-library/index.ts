import { getFreeDiskStorageAsync } from 'expo-file-system/legacy';
import { Asset, getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { untilInFront } from '../app-state/whenInFront';
import type { MediaLibrary } from './contract';

/** Below this Android version the package writes the file itself, and may only with the permission. */
const ADDS_WITHOUT_PERMISSION = 30;
const WRITE_ONLY = true;

const askToAdd = async () => {
  // A long download may end behind a locked screen, where nobody could answer.
  await untilInFront();
  return requestPermissionsAsync(WRITE_ONLY, []);
};

const mayAdd = async () =>
  (Platform.OS === 'android' && Platform.Version >= ADDS_WITHOUT_PERMISSION) ||
  (await getPermissionsAsync(WRITE_ONLY, [])).granted ||
  (await askToAdd()).granted;

const save = async (localUri: string) => {
  if (!(await mayAdd())) return false;
  await Asset.create(localUri);
  return true;
};

export const mediaLibrary: MediaLibrary = {
  // The newer `availableDiskSpace` leaves out what an iPhone frees as soon as it is needed, often most of the room.
  freeBytes: getFreeDiskStorageAsync,
  saveVideo: save,
  savePhoto: save,
};
