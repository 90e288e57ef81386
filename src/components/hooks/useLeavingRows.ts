import { useLayoutEffect, useRef } from 'react';
import { endDoubleClick } from '@/platform/modal-host';

/**
 * For a list with rows that a press takes away: the next one moves under the finger, where the second half of a double
 * press would take it away too.
 */
export const useLeavingRows = (count: number) => {
  const before = useRef(count);
  useLayoutEffect(() => {
    if (count < before.current) endDoubleClick();
    before.current = count;
  }, [count]);
};
