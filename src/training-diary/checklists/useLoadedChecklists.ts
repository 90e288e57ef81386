import { useEffect } from 'react';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getChecklists, loadLists } from '@/state/training-diary';

/** The store's checklists, asked for when they are missing at the start. */
export const useLoadedChecklists = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(loadLists()).catch(logUnhandled('Checklist'));
  }, [dispatch]);
  return useAppSelector(getChecklists);
};
