import { type PositionFix, phoneLocation } from '@/platform/location';

type ObserverOptions = { onLocationChange(fix: PositionFix): void; onLocationError(error: unknown): void };

/** Gives the operation that stops the watch. */
export const createObserver = ({ onLocationChange, onLocationError }: ObserverOptions) =>
  phoneLocation.watch({ onPosition: onLocationChange, onError: onLocationError });

type TimerOptions = { onGpsDied(): void; millisecondsWithoutLocationUpdates: number };

/** Elapses once for each silence. */
export const createTimer = ({ onGpsDied, millisecondsWithoutLocationUpdates }: TimerOptions) => {
  let timer = setTimeout(onGpsDied, millisecondsWithoutLocationUpdates);
  return {
    reset() {
      clearTimeout(timer);
      timer = setTimeout(onGpsDied, millisecondsWithoutLocationUpdates);
    },
    remove: () => clearTimeout(timer),
  };
};
