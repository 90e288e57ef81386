import { onSignal, sendSignal } from '../browser/signals';
import type { AppState, AppStateName } from './contract';

export type { AppStateName } from './contract';

let current: AppStateName = document.visibilityState === 'hidden' ? 'background' : 'active';

onSignal('appState', (state) => {
  current = state;
});

document.addEventListener('visibilitychange', () => {
  const state = document.visibilityState === 'hidden' ? 'background' : 'active';
  if (state !== current) sendSignal('appState', state);
});

export const appState: AppState = {
  get current() {
    return current;
  },
  listen: (listener) => onSignal('appState', listener),
};
