import { useEffect, useRef } from 'react';

/** A browser's picture begins to load as soon as it has an address, and reports only the end. */
export const useLoadStart = (address: string | number, onLoadStart: (() => void) | undefined) => {
  const latest = useRef(onLoadStart);
  latest.current = onLoadStart;
  const started = useRef<string | number>(undefined);
  useEffect(() => {
    if (started.current === address) return;
    started.current = address;
    latest.current?.();
  }, [address]);
};
