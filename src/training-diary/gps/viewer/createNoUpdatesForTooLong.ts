import { logUnhandled } from '@/core/log';

type Options = { showMessageAsync(): Promise<unknown>; timeoutMillis: number };

/** Warns once for each silence that follows an update, and never while the last warning still shows. */
export const createNoUpdatesForTooLong = ({ showMessageAsync, timeoutMillis }: Options) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isDestroyed = false;
  let isShowing = false;

  const warn = () => {
    if (isShowing) return;
    isShowing = true;
    showMessageAsync()
      .catch(logUnhandled('GpsRoute'))
      .finally(() => {
        isShowing = false;
      });
  };

  return {
    updateJustHappened() {
      if (isDestroyed) return;
      clearTimeout(timer);
      timer = setTimeout(warn, timeoutMillis);
    },
    destroy() {
      clearTimeout(timer);
      isDestroyed = true;
    },
  };
};
