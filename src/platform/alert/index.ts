import { Alert } from 'react-native';
import { whenInFront } from '../app-state/whenInFront';
import type { SystemAlert } from './contract';

export const systemAlert: SystemAlert = {
  // An iPhone would never show one that is asked for in the background, and whoever needs its answer would wait for ever.
  show: (title, message, buttons) => whenInFront(() => Alert.alert(title, message, buttons, { cancelable: false })),
};
