import { logError } from '@/core/log';

type Listener<Value> = (value: Value) => void;

export type EventEmitter<Value = void> = {
  /** Gives the operation that removes the listener again. */
  addListener(listener: Listener<Value>): () => void;
  emitEvent(value: Value): void;
};

export const createEventEmitter = <Value = void>(): EventEmitter<Value> => {
  const listeners = new Set<{ listener: Listener<Value> }>();

  return {
    addListener: (listener) => {
      const entry = { listener };
      listeners.add(entry);
      return () => {
        listeners.delete(entry);
      };
    },
    emitEvent: (value) => {
      for (const entry of [...listeners]) {
        if (!listeners.has(entry)) continue;
        try {
          entry.listener(value);
        } catch (error) {
          logError('EventEmitter', 'A listener failed', { error });
        }
      }
    },
  };
};
