import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/state/hooks';
import { getUserInterests } from '@/state/profile';

/** Loads at first, and whenever the rider's interests have changed. */
export const useLoadForInterests = (load: () => void) => {
  const interests = useAppSelector((state) => getUserInterests(state)?.join('') ?? '');
  const loadedFor = useRef<string>(undefined);
  useEffect(() => {
    if (loadedFor.current === interests) return;
    loadedFor.current = interests;
    load();
  });
};
