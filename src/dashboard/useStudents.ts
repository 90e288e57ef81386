import { useCallback, useEffect, useState } from 'react';
import { logUnhandled } from '@/core/log';
import { onReturnToApp } from '@/core/onReturnToApp';
import { getStudents, loadTrainerStudents } from '@/state/dashboard';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

export const useStudents = () => {
  const dispatch = useAppDispatch();
  const [hasFailed, setHasFailed] = useState(false);
  const load = useCallback(() => {
    setHasFailed(false);
    dispatch(loadTrainerStudents()).catch((error: unknown) => {
      logUnhandled('Dashboard')(error);
      setHasFailed(true);
    });
  }, [dispatch]);
  useEffect(() => {
    load();
    return onReturnToApp(load);
  }, [load]);
  return { students: useAppSelector(getStudents), hasFailed, load };
};
