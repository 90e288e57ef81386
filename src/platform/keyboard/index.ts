import {
  Dimensions,
  type KeyboardEventName,
  type KeyboardMetrics,
  Keyboard as NativeKeyboard,
  Platform,
} from 'react-native';
import type { Keyboard } from './contract';

/** Android's own figure leaves out the navigation bar, behind which the app is drawn too. */
const coveredHeight = ({ height, screenY }: KeyboardMetrics) =>
  Platform.OS === 'android' ? Math.max(0, Dimensions.get('window').height - screenY) : height;

const listenTo = (name: KeyboardEventName) => (listener: (event: { height: number }) => void) => {
  const subscription = NativeKeyboard.addListener(name, ({ endCoordinates }) =>
    listener({ height: coveredHeight(endCoordinates) }),
  );
  return () => subscription.remove();
};

export const keyboard: Keyboard = {
  onWillShow: listenTo('keyboardWillShow'),
  onDidShow: listenTo('keyboardDidShow'),
  onWillHide: listenTo('keyboardWillHide'),
  onDidHide: listenTo('keyboardDidHide'),
  height: () => {
    const metrics = NativeKeyboard.metrics();
    return metrics ? coveredHeight(metrics) : 0;
  },
  dismiss: () => NativeKeyboard.dismiss(),
  dismissAround: () => NativeKeyboard.dismiss(),
  closeByPress: {
    onStartShouldSetResponder: () => NativeKeyboard.isVisible(),
    onResponderRelease: () => NativeKeyboard.dismiss(),
  },
  closeByDrag: { keyboardDismissMode: 'on-drag' },
};
