import { useEffect } from 'react';
import { NavigationService } from '@/navigator/NavigationService';

const LONGEST_TIME_ALONE_MS = 1_800_000;

export const useInactivityTimeout = (isAlone: boolean) => {
  useEffect(() => {
    if (!isAlone) return;
    const timer = setTimeout(NavigationService.popToTop, LONGEST_TIME_ALONE_MS);
    return () => clearTimeout(timer);
  }, [isAlone]);
};
