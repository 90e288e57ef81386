import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '@/platform/animation';

/** The opacity of the calendar's tab: it stands at once at first, and fades in when one comes back to it. */
export const useCalendarFade = (isShown: boolean) => {
  const [opacity] = useState(() => new Animated.Value(1));
  const wasHidden = useRef(false);

  useEffect(() => {
    if (!isShown) {
      wasHidden.current = true;
      opacity.setValue(0);
    } else if (wasHidden.current) {
      // Lists draw no further rows while an interaction runs.
      Animated.timing(opacity, {
        toValue: 1,
        duration: 600,
        useNativeDriver: hasNativeDriver,
        isInteraction: false,
      }).start();
    }
  }, [isShown, opacity]);

  return opacity;
};
