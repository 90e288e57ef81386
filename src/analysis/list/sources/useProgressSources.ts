import { useCallback, useEffect, useRef, useState } from 'react';
import { getProgressScreenHorses, getUserOwnedHorses, type Horse } from '@/core/api';
import { logError } from '@/core/log';
import { HorseNavigation } from '@/training-diary/HorseNavigation';
import { AnalyticsProgressDataSource } from '../../AnalyticsProgressDataSource';
import { useUnobtrusiveLoading } from '../../useUnobtrusiveLoading';

export type ProgressSources = { horses: Horse[]; hasUnassignedHorse: boolean };

const loadSources = async (studentId: string | undefined): Promise<ProgressSources> => {
  const [horses, { horsesIds }] = await Promise.all([
    studentId ? getUserOwnedHorses(studentId) : HorseNavigation.getOrLoadMyHorses(),
    getProgressScreenHorses(studentId),
  ]);
  return { horses: horses.filter(({ id }) => horsesIds.includes(id)), hasUnassignedHorse: horsesIds.includes(null) };
};

/** The horses with analyses: a student's, or without one the signed-in person's. */
export const useProgressSources = (studentId: string | undefined) => {
  const [sources, setSources] = useState<ProgressSources>();
  const [hasError, setHasError] = useState(false);
  const [isLoading, run] = useUnobtrusiveLoading();
  const fetchCount = useRef(0);

  const fetchData = useCallback(async () => {
    const own = ++fetchCount.current;
    setHasError(false);
    try {
      const loaded = await loadSources(studentId);
      if (own === fetchCount.current) setSources(loaded);
    } catch (error) {
      logError('MyProgressSource', 'Error loading progress sources', error);
      if (own === fetchCount.current) setHasError(true);
    }
  }, [studentId]);

  useEffect(() => {
    void run(fetchData);
    return AnalyticsProgressDataSource.follow(fetchData);
  }, [run, fetchData]);

  return { sources, hasError, isLoading, fetchData };
};
