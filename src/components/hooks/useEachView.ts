import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { onReturnToApp } from '@/core/onReturnToApp';
import { useFocusBlur } from './useFocusBlur';

/** Calls `view` whenever the screen comes in front, also with the app: it may have been left open since yesterday. */
export const useEachView = (view: () => void, leave?: () => void) => {
  useFocusBlur(view, leave);
  const isFocused = useIsFocused();
  const viewAgain = useEffectEvent(view);
  useEffect(() => (isFocused ? onReturnToApp(() => viewAgain()) : undefined), [isFocused]);
};

/** `useEachView` without the first time: for what has been loaded by then. */
export const useReturn = (onReturn: () => void) => {
  const wasSeen = useRef(false);
  useEachView(() => {
    if (wasSeen.current) onReturn();
    wasSeen.current = true;
  });
};
