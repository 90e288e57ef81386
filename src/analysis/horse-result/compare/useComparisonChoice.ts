import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import {
  getMyComparisonAnalyses,
  getTovanikComparisonAnalyses,
  type HorseComparisonAnalysis,
  type Pace,
  TrackingMode,
} from '@/core/api';
import { createLogger } from '@/core/log';
import { AnalysesListDataSource } from '../../AnalysesListDataSource';
import { AnalysisCreator } from '../../AnalysisCreator';
import { type ComparisonLists, HorseComparisonOverlay } from './HorseComparisonOverlay';

const TAG = 'HorseComparisonSection';
const logger = createLogger(TAG);
const { ResultType } = HorseComparisonOverlay;

export type Comparison = {
  analysisId: string;
  pace: Pace;
  compareAnalysis?: HorseComparisonAnalysis | null;
  onCompareAnalysisChange: (analysis: HorseComparisonAnalysis | null) => void;
};

/** The lists are loaded for the first choice, and again once any analysis may have changed; the chosen one at once. */
export const useComparisonChoice = ({ analysisId, pace, compareAnalysis, onCompareAnalysisChange }: Comparison) => {
  const navigation = useNavigation();
  const once = useOneAtATime(TAG);
  const lists = useRef<ComparisonLists>(null);
  const [isLoading, setIsLoading] = useState(false);

  const isConcerned = useEffectEvent(
    (changedIds?: string[]) => !!compareAnalysis && (!changedIds || changedIds.includes(compareAnalysis.id)),
  );
  const renewChosen = useEffectEvent((analyses: HorseComparisonAnalysis[]) => {
    const renewed = analyses.find(({ id }) => id === compareAnalysis?.id);
    if (renewed) onCompareAnalysisChange(renewed);
  });
  useEffect(() => {
    let newest: symbol | undefined;
    const stop = AnalysesListDataSource.follow((request) => {
      lists.current = null;
      if (!isConcerned(request?.invalidateIds)) return;
      const run = Symbol();
      newest = run;
      getMyComparisonAnalyses().then(
        ({ analyses }) => {
          if (newest === run) renewChosen(analyses);
        },
        (e: unknown) => logger.trace('Chosen analysis not refreshed', { e }),
      );
    });
    return () => {
      newest = undefined;
      stop();
    };
  }, []);

  const loadLists = async () => {
    setIsLoading(true);
    try {
      const [tovanik, my] = await Promise.all([getTovanikComparisonAnalyses(pace), getMyComparisonAnalyses()]);
      lists.current = { tovanikList: tovanik.analyses, myList: my.analyses };
    } catch (error) {
      logger.error('Error loading comparison data sources', error);
    }
    setIsLoading(false);
    return lists.current;
  };

  const choose = async () => {
    const loaded = lists.current ?? (await loadLists());
    if (!navigation.isFocused()) return;
    if (!loaded) {
      await promiseDialog(ErrorDialog);
      return;
    }
    const result = await promiseDialog(HorseComparisonOverlay, {
      currentAnalysisId: analysisId,
      compareAnalysis,
      ...loaded,
    });
    if (result?.type === ResultType.SELECT) onCompareAnalysisChange(result.data);
    if (result?.type === ResultType.CLEAR) onCompareAnalysisChange(null);
    if (result?.type === ResultType.NEW_ANALYSIS)
      await AnalysisCreator.startAnalysis({ trackingMode: TrackingMode.HORSE });
  };

  return { isLoading, openChoice: () => once(choose) };
};
