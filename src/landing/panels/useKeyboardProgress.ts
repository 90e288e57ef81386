import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isIOS } from '@/core/settings';
import { keyboard } from '@/platform/keyboard';

/** Goes from 0 to 1 while the on-screen keyboard comes up, and back. */
export const useKeyboardProgress = () => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Heights follow it, which the phone's own driver can't animate.
    const goTo = (toValue: number) => () =>
      Animated.timing(progress, { toValue, duration: 250, useNativeDriver: false }).start();
    const stops = isIOS
      ? [keyboard.onWillShow(goTo(1)), keyboard.onWillHide(goTo(0))]
      : [keyboard.onDidShow(goTo(1)), keyboard.onDidHide(goTo(0))];
    return () => {
      for (const stop of stops) stop();
    };
  }, [progress]);
  return progress;
};
