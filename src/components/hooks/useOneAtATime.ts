import { useMemo } from 'react';
import { oneAtATime } from '@/core/events';
import { logUnhandled } from '@/core/log';

/** Runs what a press starts unless an earlier press is still at work. Gives nothing then, and after a logged failure. */
export const useOneAtATime = (logTag: string) =>
  useMemo(
    () =>
      oneAtATime(async <Result>(work: () => Promise<Result>) => {
        try {
          return await work();
        } catch (error) {
          logUnhandled(logTag)(error);
          return undefined;
        }
      }),
    [logTag],
  );
