import { useCallback, useEffect } from 'react';
import { isOutOfReach } from '@/core/api';
import { createLogger } from '@/core/log';
import {
  getRiderAnalysisResults,
  loadAnalysisResults,
  refreshAnalysisResults,
  resetAnalysisResults,
} from '@/state/analysis';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { AnalysesListDataSource } from '../AnalysesListDataSource';
import { announceChange } from './announceChange';

const logger = createLogger('AnalysisResult');

/** An id for each open screen. The same analysis can be open in two tabs: the last to close takes it from the store. */
const openIds: string[] = [];

export const useAnalysisResults = (analysisId: string) => {
  const dispatch = useAppDispatch();
  const { data, hasError, isGone } = useAppSelector((state) => getRiderAnalysisResults(state, analysisId));

  const load = useCallback(() => {
    dispatch(loadAnalysisResults(analysisId)).catch((e: unknown) => {
      logger.warn('Not loaded', { e, analysisId });
      // The list that led here still shows it.
      if (isOutOfReach(e)) announceChange(analysisId);
    });
  }, [dispatch, analysisId]);

  useEffect(() => {
    openIds.push(analysisId);
    load();
    const stop = AnalysesListDataSource.follow((request) => {
      if (request && !request.invalidateIds.includes(analysisId)) return;
      dispatch(refreshAnalysisResults(analysisId)).catch((e: unknown) => logger.trace('Not refreshed', { e }));
    });
    return () => {
      stop();
      openIds.splice(openIds.indexOf(analysisId), 1);
      if (!openIds.includes(analysisId)) dispatch(resetAnalysisResults(analysisId));
    };
  }, [dispatch, analysisId, load]);

  return { data, hasError, isGone, load };
};
