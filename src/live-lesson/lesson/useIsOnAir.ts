import { useIsFocused } from '@react-navigation/native';
import { useEffect, useSyncExternalStore } from 'react';
import { navigationRef } from '@/navigator/NavigationService';
import type { LiveSessionState } from '../session/useLiveSession';

const onNavigation = (listener: () => void) => navigationRef.addListener('state', listener);

const isLessonsTestInFront = () => {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  return route?.name === 'StreamingQuality' && 'afterStreamingError' in (route.params ?? {});
};

/**
 * A notification or a link can lead away from a lesson without closing it. Nobody is filmed or heard unawares then:
 * the lesson joins anew on the way back. Only under its own connection test does it go on.
 */
export const useIsOnAir = ({ suspend }: LiveSessionState) => {
  const isFocused = useIsFocused();
  const isUnderTest = useSyncExternalStore(onNavigation, isLessonsTestInFront);
  const isOnAir = isFocused || isUnderTest;
  useEffect(() => {
    if (!isOnAir) suspend();
  }, [isOnAir, suspend]);
  return isOnAir;
};
