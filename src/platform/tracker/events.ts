import type { TrackerEvent, TrackerEvents } from './contract';

const listeners = new Set<(event: TrackerEvent) => void>();

export const MarnfeldEventEmitter = {
  /** Gives the operation that removes the listener again. */
  addListener: <Name extends keyof TrackerEvents>(name: Name, listener: (payload: TrackerEvents[Name]) => void) => {
    const hear = (event: TrackerEvent) => {
      if (event.name === name) listener(event.payload as TrackerEvents[Name]);
    };
    listeners.add(hear);
    return () => {
      listeners.delete(hear);
    };
  },
};

export const emit = (event: TrackerEvent) => {
  for (const hear of [...listeners]) hear(event);
};

export const trackingError = (cause: unknown): TrackerEvent => ({
  name: 'trackingError',
  payload: { message: String(cause) },
});
