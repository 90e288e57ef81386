import { Alert } from 'react-native';
import { appState } from '../app-state';
import { launchScreen } from '../launch-screen';
import type { SystemAlert } from './contract';

/**
 * Android has room for one alert: the next one would take it away unanswered, and one that is asked for while another
 * app is in front never shows. Here each waits for its turn, and the first shows again whenever the person returns.
 */
const waiting: Parameters<SystemAlert['show']>[] = [];

const showFirst = () => {
  const [first] = waiting;
  if (!first) return;
  const [title, message, buttons = [{ text: 'OK' }]] = first;
  const answer = (onPress?: () => void) => () => {
    if (waiting[0] !== first) return;
    waiting.shift();
    showFirst();
    onPress?.();
  };
  const answering = buttons.map(({ text, onPress }) => ({ text, onPress: answer(onPress) }));
  // The system keeps it on top of everything, alerts too.
  launchScreen.hide();
  Alert.alert(title, message, answering, { cancelable: false });
};

appState.listen((state) => {
  if (state === 'active') showFirst();
});

export const systemAlert: SystemAlert = {
  show: (...alert) => {
    waiting.push(alert);
    if (waiting.length === 1) showFirst();
  },
};
