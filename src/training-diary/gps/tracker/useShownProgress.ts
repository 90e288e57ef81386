import { useCallback, useEffect, useRef, useState } from 'react';
import { appState } from '@/platform/app-state';
import { noProgress, type RideProgress } from './trackPositions';

/** Android keeps what is drawn in the background for the rider's return: after hours the app would stand still then. */
export const useShownProgress = () => {
  const [shownProgress, setShownProgress] = useState(noProgress);
  const latest = useRef(noProgress);

  const showProgress = useCallback((progress: RideProgress) => {
    latest.current = progress;
    if (appState.current !== 'background') setShownProgress(progress);
  }, []);

  useEffect(() => appState.listen(() => showProgress(latest.current)), [showProgress]);

  return { shownProgress, showProgress };
};
