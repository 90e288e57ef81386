import { Alert } from 'react-native';
import { appState } from '../app-state';
import type { SystemAlert } from './contract';

export const systemAlert: SystemAlert = {
  show: (title, message, buttons) => {
    const show = () => Alert.alert(title, message, buttons, { cancelable: false });
    if (appState.current !== 'background') {
      show();
      return;
    }
    // An iPhone would never show one that is asked for there, and whoever needs its answer would wait for ever.
    const stop = appState.listen((state) => {
      if (state === 'background') return;
      stop();
      show();
    });
  },
};
