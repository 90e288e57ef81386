import { appState } from '@/platform/app-state';

/** For what a push would have told: none is heard in the background. Gives the operation that ends the listening. */
export const onReturnToApp = (listener: () => void) => {
  let wasAway = appState.current === 'background';
  return appState.listen((state) => {
    if (state === 'inactive') return;
    if (wasAway && state === 'active') listener();
    wasAway = state === 'background';
  });
};
