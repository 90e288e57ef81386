import { useState, useSyncExternalStore } from 'react';
import type { ObservableValue } from '@/core/events';

/** The component keeps following the observable of its first drawing. */
export const useObservableValue = <Value>(observable: ObservableValue<Value>): Value => {
  const [followed] = useState(observable);
  return useSyncExternalStore(followed.eventEmitter.addListener, followed.get);
};
