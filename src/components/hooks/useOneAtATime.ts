import { useCallback, useRef } from 'react';
import { logUnhandled } from '@/core/log';

/** Runs what a press starts unless an earlier press is still at work. Gives nothing then, and after a logged failure. */
export const useOneAtATime = (logTag: string) => {
  const isBusy = useRef(false);
  return useCallback(
    async <Result>(work: () => Promise<Result>) => {
      if (isBusy.current) return undefined;
      isBusy.current = true;
      try {
        return await work();
      } catch (error) {
        logUnhandled(logTag)(error);
        return undefined;
      } finally {
        isBusy.current = false;
      }
    },
    [logTag],
  );
};
