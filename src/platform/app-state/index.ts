import { AppState as NativeAppState } from 'react-native';
import type { AppState, AppStateName } from './contract';

export type { AppStateName } from './contract';

const nameOf = (state: string | null): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const appState: AppState = {
  get current() {
    return nameOf(NativeAppState.currentState);
  },
  listen: (listener) => {
    const subscription = NativeAppState.addEventListener('change', (state) => listener(nameOf(state)));
    return () => subscription.remove();
  },
};
