/*
 * Gives native timers callbacks: each is stored under a fresh id before the native timer is set,
 * and is removed and run when that id elapses.
 */
import { AppGpsModule } from '@/platform/gps-module';

/** One count for the whole app: every timer object hears every timer that elapses. */
let lastId = 0;

export const createBackgroundTimer = () => {
  const callbacks = new Map<number, () => void>();

  const destroy = AppGpsModule.addListener('setTimeoutElapsed', ({ id }) => {
    const callback = callbacks.get(id);
    callbacks.delete(id);
    callback?.();
  });

  return {
    setTimeout<Args extends unknown[]>(callback: (...args: Args) => void, delayMs: number, ...args: Args) {
      lastId += 1;
      callbacks.set(lastId, () => callback(...args));
      AppGpsModule.setTimeout(lastId, delayMs);
      return lastId;
    },
    clearTimeout(id: number) {
      // The native timer still runs out, but its event then finds no callback.
      callbacks.delete(id);
    },
    destroy,
  };
};
