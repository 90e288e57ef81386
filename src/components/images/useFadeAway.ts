import { useCallback, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '@/platform/animation';

const FADE_MILLISECONDS = 300;

/** A placeholder that fades away once and never comes back. */
export const useFadeAway = () => {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isGone, setIsGone] = useState(false);
  const fadeAway = useCallback(() => {
    Animated.timing(opacity, {
      toValue: 0,
      duration: FADE_MILLISECONDS,
      useNativeDriver: hasNativeDriver,
      isInteraction: false,
    }).start(({ finished }) => {
      if (finished) setIsGone(true);
    });
  }, [opacity]);
  return { opacity, isGone, fadeAway };
};
