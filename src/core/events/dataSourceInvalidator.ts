import { onReturnToApp } from '../onReturnToApp';
import { createEventEmitter } from './eventEmitter';

/** Names the only records that have changed. Without it anything may have. */
type InvalidationRequest = { invalidateIds: string[] };

/** A channel through which whoever changes some records tells all who show them to load them again. */
export const createDataSourceInvalidator = () => {
  const invalidated = createEventEmitter<InvalidationRequest | undefined>();
  return {
    invalidate: (request?: InvalidationRequest) => invalidated.emitEvent(request),
    addInvalidatedListener: invalidated.addListener,
    /** Hears of the return to the app too: meanwhile other phones may have changed any of the records. */
    follow: (listener: (request?: InvalidationRequest) => void) => {
      const stops = [invalidated.addListener(listener), onReturnToApp(() => listener())];
      return () => {
        for (const stop of stops) stop();
      };
    },
  };
};
