import { useEffect, useRef } from 'react';

/** For listeners that live longer than one drawing. */
export const useNewest = <Value>(value: Value) => {
  const newest = useRef(value);
  useEffect(() => {
    newest.current = value;
  });
  return newest;
};
