import { useCallback, useEffect, useRef, useState } from 'react';
import { getProgressScreenHorses, getUserOwnedHorses, type Horse } from '@/core/api';
import { logError } from '@/core/log';
import { useAppSelector } from '@/state/hooks';
import { getMyHorses } from '@/state/training-diary';
import { HorseNavigation } from '@/training-diary/HorseNavigation';
import { AnalyticsProgressDataSource } from '../../AnalyticsProgressDataSource';
import { useUnobtrusiveLoading } from '../../useUnobtrusiveLoading';

export type ProgressSources = { horses: Horse[]; hasUnassignedHorse: boolean };

const load = async (studentId: string | undefined) => {
  const [horses, { horsesIds }] = await Promise.all([
    studentId ? getUserOwnedHorses(studentId) : HorseNavigation.getOrLoadMyHorses(),
    getProgressScreenHorses(studentId),
  ]);
  return { horses, horsesIds };
};

const withAnalyses = (horses: Horse[], horsesIds: (string | null)[]): ProgressSources => ({
  horses: horses.filter(({ id }) => horsesIds.includes(id)),
  hasUnassignedHorse: horsesIds.includes(null),
});

/** The horses with analyses: a student's, or without one the signed-in person's. */
export const useProgressSources = (studentId: string | undefined) => {
  const [loaded, setLoaded] = useState<Awaited<ReturnType<typeof load>>>();
  const ownHorses = useAppSelector(getMyHorses);
  const [hasError, setHasError] = useState(false);
  const [isLoading, run] = useUnobtrusiveLoading();
  const fetchCount = useRef(0);

  const fetchData = useCallback(async () => {
    const own = ++fetchCount.current;
    setHasError(false);
    try {
      const answer = await load(studentId);
      if (own === fetchCount.current) setLoaded(answer);
    } catch (error) {
      logError('MyProgressSource', 'Error loading progress sources', error);
      if (own === fetchCount.current) setHasError(true);
    }
  }, [studentId]);

  useEffect(() => {
    void run(fetchData);
    return AnalyticsProgressDataSource.follow(fetchData);
  }, [run, fetchData]);

  // One's own horses may get another name meanwhile.
  const horses = (!studentId && ownHorses) || loaded?.horses;
  const sources = horses && loaded && withAnalyses(horses, loaded.horsesIds);
  return { sources, hasError, isLoading, fetchData };
};
