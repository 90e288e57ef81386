import { type DependencyList, useEffect, useRef, useState } from 'react';
import { createCallCollector } from '@/core/events';

type Options<First> = {
  wait: number;
  /** Makes one argument of the first arguments of all calls; without it the last call counts. */
  argumentsReducer?: (firstArguments: First[]) => First;
};

type Made<Args extends unknown[]> = { dependencies: DependencyList; throttled: (...args: Args) => void };

const isSame = (one: DependencyList, other: DependencyList) =>
  one.length === other.length && one.every((value, index) => Object.is(value, other[index]));

/** Merges bursts of calls into one, `wait` milliseconds after the first of them. */
export const useThrottledCallback = <Args extends unknown[]>(
  callback: (...args: Args) => void,
  dependencies: DependencyList,
  { wait, argumentsReducer }: Options<Args[0]>,
): ((...args: Args) => void) => {
  const [collector] = useState(() => createCallCollector<Args>());
  const isShown = useRef(false);
  const made = useRef<Made<Args>>(undefined);

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
      collector.cancel();
    };
  }, [collector]);

  const fire = (calls: Args[]) => {
    const last = calls.at(-1);
    if (!last) return;
    if (!argumentsReducer) return callback(...last);
    callback(...([argumentsReducer(calls.map(([first]) => first))] as Args));
  };

  // By hand and not with `useMemo`, whose dependencies must be written out here; these come from the caller.
  if (!made.current || !isSame(made.current.dependencies, dependencies)) {
    const throttled = (...args: Args) => {
      if (isShown.current) collector.add(args, wait, fire);
    };
    made.current = { dependencies, throttled };
  }
  return made.current.throttled;
};
