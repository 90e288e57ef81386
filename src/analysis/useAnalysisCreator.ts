import { useMemo, useState } from 'react';
import { oneAtATime } from '@/core/events';
import { logUnhandled } from '@/core/log';
import { AnalysisCreator, type StartAnalysisOptions } from './AnalysisCreator';

/** For a start button: `isExecuting` holds while the flow that it started asks its questions. */
export const useAnalysisCreator = () => {
  const [isExecuting, setIsExecuting] = useState(false);
  const createAnalysis = useMemo(() => {
    const run = oneAtATime((options?: StartAnalysisOptions) => {
      setIsExecuting(true);
      return AnalysisCreator.startAnalysis(options).finally(() => setIsExecuting(false));
    });
    return (options?: StartAnalysisOptions) => {
      run(options).catch(logUnhandled('AnalysisCreator'));
    };
  }, []);
  return { createAnalysis, isExecuting };
};
