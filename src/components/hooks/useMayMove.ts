import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { logUnhandled } from '@/core/log';

/** False for people who ask their phone for reduced motion, and until it has answered. */
export const useMayMove = () => {
  const [isReduced, setReduced] = useState<boolean>();
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced).catch(logUnhandled('ReducedMotion'));
    const changes = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    // A browser without media queries gives no subscription.
    return () => changes?.remove();
  }, []);
  return isReduced === false;
};
