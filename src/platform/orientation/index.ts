import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

export const orientation = {
  lockPortrait: () => lockAsync(OrientationLock.PORTRAIT_UP),
  unlockAll: () => unlockAsync(),
};
