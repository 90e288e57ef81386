import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AnalysesListDataSource } from '@/analysis/AnalysesListDataSource';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useCloseScreen, useOneAtATime } from '@/components/hooks';
import { type EventAnalysis, getVirtualHorseEventAnalyses } from '@/core/api';
import { logError } from '@/core/log';

const TAG = 'CreateAnalyticsHorseEvent';

/** Follows the analyses that no event gathers yet. Without them the screen is of no use, and closes. */
export const useAnalysesOfDay = (date: string) => {
  const [analyses, setAnalyses] = useState<EventAnalysis[]>();
  const closeScreen = useCloseScreen();
  const oneAtATime = useOneAtATime(TAG);
  const stop = useRef<() => void>(undefined);

  const giveUp = useEffectEvent(() =>
    oneAtATime(async () => {
      await promiseDialog(ErrorDialog);
      closeScreen();
    }),
  );

  useEffect(() => {
    let newest: symbol | undefined;
    const load = async () => {
      const run = Symbol();
      newest = run;
      try {
        const answer = await getVirtualHorseEventAnalyses(date);
        if (newest === run) setAnalyses(answer.analyses);
      } catch (error) {
        logError(TAG, 'Unexpected error loading analyses', error);
        if (newest === run) await giveUp();
      }
    };
    load();
    const stopListening = AnalysesListDataSource.addInvalidatedListener(load);
    stop.current = () => {
      newest = undefined;
      stopListening();
    };
    return stop.current;
  }, [date]);

  return { analyses, stopFollowing: useCallback(() => stop.current?.(), []) };
};
