import { useState, useSyncExternalStore } from 'react';
import type { ObservableValue } from '@/core/events';

/** The component keeps following the observable of its first drawing. */
export const useObservableValue = <Value>(observable: ObservableValue<Value>): Value => {
  const [followed] = useState(observable);
  return useSyncExternalStore(followed.eventEmitter.addListener, followed.get);
};

/** Draws the caller anew only when that part has changed. `select` gives a plain value or a held one, never a new object. */
export const useObservablePart = <Value, Part>(observable: ObservableValue<Value>, select: (value: Value) => Part) =>
  useSyncExternalStore(observable.eventEmitter.addListener, () => select(observable.get()));
