import { appState } from '.';

/** Runs it at once, or when the person returns to the app. */
export const whenInFront = (run: () => void) => {
  if (appState.current !== 'background') {
    run();
    return;
  }
  const stop = appState.listen((state) => {
    if (state === 'background') return;
    stop();
    run();
  });
};

export const untilInFront = () => new Promise<void>(whenInFront);
