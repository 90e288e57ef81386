import { useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';
import type { TrainingTypeFilter } from '@/core/api';
import {
  getAnalyticSessions,
  getAvarageValue,
  getSessionsState,
  loadAnalyticsSessions,
  loadTotalWeekly,
  selectedDateSpan,
} from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { useLoad } from '../useLoad';

/** Keeps the weeks of the chosen type loaded, and the totals of the week on show. */
export const useSessionStatistics = () => {
  const load = useLoad();
  const statistics = useAppSelector(getAnalyticSessions);
  const average = useAppSelector(getAvarageValue);
  const isLoading = !!useAppSelector(getSessionsState);
  const [type, changeType] = useState<TrainingTypeFilter>('');
  const [week, changeSlide] = useState(0);
  // A failed load takes the carousel away, and the next one opens on its first week.
  if (week > 0 && !statistics?.dailyStatistics[week]) changeSlide(0);
  const span = useMemo(() => selectedDateSpan(statistics, week, type), [statistics, week, type]);

  // Before the drawing is seen: the store may still tell of an earlier visit's failure.
  const ask = useEffectEvent(load);
  useLayoutEffect(() => ask(loadAnalyticsSessions(type)), [type]);
  useLayoutEffect(() => {
    if (span) ask(loadTotalWeekly(span.from, span.to, span.type));
  }, [span]);

  return {
    statistics,
    average,
    isLoading,
    hasFailed: !isLoading && !statistics,
    type,
    changeType,
    week,
    changeSlide,
    span,
    reload: () => load(loadAnalyticsSessions(type)),
    reloadTotals: () => span && load(loadTotalWeekly(span.from, span.to, type)),
  };
};
