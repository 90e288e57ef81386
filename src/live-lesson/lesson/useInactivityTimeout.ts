import { useEffect, useEffectEvent } from 'react';

const LONGEST_TIME_ALONE_MS = 1_800_000;

export const useInactivityTimeout = (isAlone: boolean, close: () => void) => {
  const onTimeout = useEffectEvent(close);
  useEffect(() => {
    if (!isAlone) return;
    const timer = setTimeout(() => onTimeout(), LONGEST_TIME_ALONE_MS);
    return () => clearTimeout(timer);
  }, [isAlone]);
};
