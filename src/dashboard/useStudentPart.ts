import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useReturn } from '@/components/hooks/useEachView';
import type { StatisticsPeriod } from '@/core/settings';
import type { ApiRequestAction } from '@/core/store';
import { getStudentPartStatus, type LoadMode, type StudentPart } from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { useLoad } from './useLoad';

/**
 * Loads a part of the store for one student, and takes it back at the next focus when another card has asked for
 * another student or `period` since. Its data may be drawn only while `status` is "ready". With `takesHeld`, what is
 * held for this student serves without a new load.
 */
export const useStudentPart = (
  part: StudentPart,
  riderId: string,
  request: (riderId: string, mode?: LoadMode) => ApiRequestAction,
  { takesHeld = false, period }: { takesHeld?: boolean; period?: StatisticsPeriod } = {},
) => {
  const load = useLoad();
  const isFocused = useIsFocused();
  const held = useAppSelector((state) => getStudentPartStatus(state, part, { riderId, period }));
  const [hasAsked, setHasAsked] = useState(takesHeld);
  const reload = () => load(request(riderId));

  const isDue = !hasAsked || held === 'foreign';
  const ask = useEffectEvent(() => {
    reload();
    setHasAsked(true);
  });
  useEffect(() => {
    if (isDue && isFocused) ask();
  }, [isDue, isFocused]);
  // The trainer may have booked or invoiced something on another page, and the next session may be over.
  useReturn(() => {
    if (!isDue) load(request(riderId, 'refresh'));
  });

  const status: 'loading' | 'failed' | 'ready' = isDue ? 'loading' : held;
  return { status, reload };
};
