import { type KeyboardEventName, Keyboard as NativeKeyboard } from 'react-native';
import type { Keyboard } from './contract';

export type { Keyboard } from './contract';

const listenTo = (name: KeyboardEventName) => (listener: (event: { height: number }) => void) => {
  const subscription = NativeKeyboard.addListener(name, ({ endCoordinates }) =>
    listener({ height: endCoordinates.height }),
  );
  return () => subscription.remove();
};

export const keyboard: Keyboard = {
  onWillShow: listenTo('keyboardWillShow'),
  onDidShow: listenTo('keyboardDidShow'),
  onWillHide: listenTo('keyboardWillHide'),
  onDidHide: listenTo('keyboardDidHide'),
  dismiss: () => NativeKeyboard.dismiss(),
  dismissAround: () => NativeKeyboard.dismiss(),
};
