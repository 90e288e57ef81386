import { useCallback, useEffect, useRef } from 'react';
import { holdFile } from '@/core/transfer/heldFiles';

/** What a form has picked lies in the cache: it is held there for as long as the form is open. */
export const useFileHolder = () => {
  const releases = useRef<(() => void)[]>([]);
  useEffect(
    () => () => {
      for (const release of releases.current.splice(0)) release();
    },
    [],
  );
  return useCallback((uri: string) => {
    releases.current.push(holdFile(uri));
  }, []);
};
