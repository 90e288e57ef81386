import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '@/platform/animation';
import { progressScrollOffsetY, progressScrollToTopRequested } from './progressSignals';

/** The props that tie an animated list to the header. */
export const useProgressScroll = (scrollToTop: () => void) => {
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: progressScrollOffsetY } } }], {
      useNativeDriver: hasNativeDriver,
    }),
  );
  const onTopRequested = useEffectEvent(scrollToTop);
  useEffect(() => {
    progressScrollOffsetY.setValue(0);
    return progressScrollToTopRequested.addListener(() => onTopRequested());
  }, []);
  return { onScroll, scrollEventThrottle: 16 };
};
