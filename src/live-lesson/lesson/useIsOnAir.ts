import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { navigationRef } from '@/navigator/NavigationService';
import type { LiveSessionState } from '../session/useLiveSession';

/** Lets the test slide away and give the camera back. */
const AFTER_TEST_MS = 500;

const onNavigation = (listener: () => void) => navigationRef.addListener('state', listener);

const isLessonsTestInFront = () => {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  return route?.name === 'StreamingQuality' && 'afterStreamingError' in (route.params ?? {});
};

const useIsUnderTest = () => useSyncExternalStore(onNavigation, isLessonsTestInFront);

/**
 * A notification or a link can lead away from a lesson without closing it. Nobody is filmed or heard unawares then:
 * the lesson joins anew on the way back. Only under its own connection test does it go on.
 */
export const useIsOnAir = ({ suspend }: LiveSessionState) => {
  const isFocused = useIsFocused();
  const isUnderTest = useIsUnderTest();
  const isOnAir = isFocused || isUnderTest;
  useEffect(() => {
    if (!isOnAir) suspend();
  }, [isOnAir, suspend]);
  return isOnAir;
};

/**
 * Another number after each connection test: that takes the camera, and Android ends what a covered screen sends. With it
 * as its `key` the publisher begins anew.
 */
export const useFilmingTurn = () => {
  const isUnderTest = useIsUnderTest();
  const [turn, setTurn] = useState(0);
  useEffect(() => {
    if (!isUnderTest) return undefined;
    return () => void setTimeout(() => setTurn((before) => before + 1), AFTER_TEST_MS);
  }, [isUnderTest]);
  return turn;
};
