import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { ApiRequestAction } from '@/core/store';
import { getStudentPartStatus, type StudentPart } from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { useLoad } from './useLoad';

/**
 * Loads a part of the store for one student, and takes it back at the next focus when another student's card has asked
 * for it since. Its data may be drawn only while `status` is "ready". With `takesHeld`, what is held for this student
 * serves without a new load.
 */
export const useStudentPart = (
  part: StudentPart,
  riderId: string,
  request: (riderId: string) => ApiRequestAction,
  { takesHeld = false } = {},
) => {
  const load = useLoad();
  const isFocused = useIsFocused();
  const held = useAppSelector((state) => getStudentPartStatus(state, part, riderId));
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

  const status: 'loading' | 'failed' | 'ready' = isDue ? 'loading' : held;
  return { status, reload };
};
