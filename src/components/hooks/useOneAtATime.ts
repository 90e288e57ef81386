import { useState } from 'react';
import { createObservableValue } from '@/core/events';
import { logUnhandled } from '@/core/log';

/**
 * Runs what a press starts unless an earlier press is still at work. Gives nothing then, and after a logged failure.
 * Work without a promise ends when its change has been drawn: a busy phone delivers two taps at once.
 * Who shows the work follows `isBusy` with `useObservableValue`.
 */
export const useOneAtATime = (logTag: string) => {
  const [run] = useState(() => {
    const isBusy = createObservableValue(false);
    const runAlone = async <Result>(work: () => Promise<Result> | Result) => {
      if (isBusy.get()) return undefined;
      isBusy.set(true);
      try {
        return await work();
      } catch (error) {
        logUnhandled(logTag)(error);
        return undefined;
      } finally {
        isBusy.set(false);
      }
    };
    return Object.assign(runAlone, { isBusy });
  });
  return run;
};
