import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

const DOUBLE_TAP_MILLIS = 300;
const DOUBLE_TAP_REACH = 40;

const isJustOver = (moment: number) => performance.now() - moment < DOUBLE_TAP_MILLIS;

/** On a phone the modal that fades out takes the second tap itself. */
export const catchSecondClicks = (): (() => void) | undefined => undefined;

let newScreenAt = 0;

/** Android and new iPhones let a screen be pressed while it still slides in. */
export const endDoubleClick = () => {
  newScreenAt = performance.now();
};

let lastTouch = { pageX: 0, pageY: 0 };

/** For the view around all screens: it takes the second tap of the double one that brought a new screen. */
export const newScreenPressGuard = {
  onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const distance = Math.hypot(pageX - lastTouch.pageX, pageY - lastTouch.pageY);
    lastTouch = { pageX, pageY };
    // A touch elsewhere is meant: taken, it would keep an Android phone from scrolling.
    return distance < DOUBLE_TAP_REACH && isJustOver(newScreenAt);
  },
};

/** For the view of a modal that opens: it takes the second tap of the double one that opened it. */
export const useOpeningPressGuard = () => {
  const [openedAt] = useState(() => performance.now());
  return { onStartShouldSetResponderCapture: () => isJustOver(openedAt) };
};
