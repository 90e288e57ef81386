import { useEffect, useRef, useState } from 'react';
import { logUnhandled } from '@/core/log';

/**
 * The first change of the text opens a window of `delayMillis`; when it closes, one search runs with the text of that
 * moment. Searches never overlap, so the last answer always belongs to the last text.
 */
export const useTextSearch = (search: (text: string) => Promise<unknown>, delayMillis: number) => {
  const [isExecuting, setExecuting] = useState(false);
  const latestSearch = useRef(search);
  const text = useRef<string>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const running = useRef<Promise<unknown>>(undefined);

  useEffect(() => {
    latestSearch.current = search;
  }, [search]);
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      timer.current = undefined;
    },
    [],
  );

  const closeWindow = async () => {
    await running.current;
    const hasGoneAway = timer.current === undefined;
    if (hasGoneAway) return;
    timer.current = undefined;
    running.current = latestSearch.current(text.current ?? '').catch(logUnhandled('useTextSearch'));
    await running.current;
    if (timer.current === undefined) setExecuting(false);
  };

  const onChangeText = (changed: string) => {
    setExecuting(true);
    text.current = changed;
    timer.current ??= setTimeout(closeWindow, delayMillis);
  };

  return { isExecuting, onChangeText };
};
