import { logUnhandled } from '@/core/log';
import { appState } from '@/platform/app-state';

type Options = { showMessageAsync(): Promise<unknown>; timeoutMillis: number };

/** Warns once for each silence that follows an update, and never while the last warning still shows. */
export const createNoUpdatesForTooLong = ({ showMessageAsync, timeoutMillis }: Options) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isWatching = false;
  let isDestroyed = false;
  let isShowing = false;

  const warn = () => {
    isWatching = false;
    if (isShowing) return;
    isShowing = true;
    showMessageAsync()
      .catch(logUnhandled('GpsRoute'))
      .finally(() => {
        isShowing = false;
      });
  };

  const beginCount = () => {
    clearTimeout(timer);
    // No update reaches a phone that was put away: each look at it would begin with a warning.
    if (isWatching && appState.current !== 'background') timer = setTimeout(warn, timeoutMillis);
  };
  const stopListening = appState.listen(beginCount);

  return {
    updateJustHappened() {
      if (isDestroyed) return;
      isWatching = true;
      beginCount();
    },
    destroy() {
      stopListening();
      clearTimeout(timer);
      isDestroyed = true;
    },
  };
};
