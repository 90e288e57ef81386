import { useCallback, useEffect, useRef, useState } from 'react';

/** A loading flag that comes on only for a job that outlasts the delay, so that quick ones draw no indicator. */
export const useUnobtrusiveLoading = (delayMillis = 500) => {
  const [isLoading, setLoading] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const run = useCallback(
    async <Result>(job: () => Promise<Result>) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setLoading(true), delayMillis);
      try {
        return await job();
      } finally {
        clearTimeout(timer.current);
        setLoading(false);
      }
    },
    [delayMillis],
  );

  return [isLoading, run] as const;
};
