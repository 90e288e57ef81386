import { useEffect, useEffectEvent } from 'react';

/** Calls the latest callback at each tick; a new callback doesn't restart the timer, a new period does. */
export const useInterval = (callback: () => void, ms: number, { disable = false } = {}): void => {
  const tick = useEffectEvent(callback);

  useEffect(() => {
    if (disable) return;
    const timer = setInterval(() => tick(), ms);
    return () => clearInterval(timer);
  }, [ms, disable]);
};
