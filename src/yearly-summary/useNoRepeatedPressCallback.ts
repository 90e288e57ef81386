import { useEffect, useRef } from 'react';

/** Runs at once, and drops the calls of the next `wait` milliseconds. Dropped calls don't prolong the wait. */
export const useNoRepeatedPressCallback = (callback: () => void, wait = 300) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    if (timer.current !== undefined) return;
    timer.current = setTimeout(() => {
      timer.current = undefined;
    }, wait);
    callback();
  };
};
