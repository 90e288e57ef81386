import { useRef } from 'react';
import type { MomentumProps } from './contract';

const REST_MILLISECONDS = 200;

/** A browser tells of no fling: every scroll that follows a rest counts as one, by finger, wheel or key. */
export const useMomentumBegin = (onBegin: () => void): MomentumProps => {
  const lastScroll = useRef(-Infinity);
  return {
    onScroll: () => {
      const now = performance.now();
      if (now - lastScroll.current > REST_MILLISECONDS) onBegin();
      lastScroll.current = now;
    },
  };
};
