import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

const DOUBLE_TAP_MILLIS = 300;
const DOUBLE_TAP_REACH = 40;

const isJustOver = (moment: number) => performance.now() - moment < DOUBLE_TAP_MILLIS;

/** On a phone the modal that fades out takes the second tap itself. */
export const catchSecondClicks = (): (() => void) | undefined => undefined;

let changedAt = 0;

/**
 * For what comes under the finger at a press, as a new screen or the next row of a list. Android and new iPhones let a
 * screen be pressed while it still slides in.
 */
export const endDoubleClick = () => {
  changedAt = performance.now();
};

let lastTouch = { pageX: 0, pageY: 0 };

/** For the view around all screens: it takes the second tap of the double one that changed what lies there. */
export const newScreenPressGuard = {
  onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const distance = Math.hypot(pageX - lastTouch.pageX, pageY - lastTouch.pageY);
    lastTouch = { pageX, pageY };
    // A touch elsewhere is meant: taken, it would keep an Android phone from scrolling.
    return distance < DOUBLE_TAP_REACH && isJustOver(changedAt);
  },
};

/** For the view of a modal that opens: it takes the second tap of the double one that opened it. */
export const useOpeningPressGuard = () => {
  const [openedAt] = useState(() => performance.now());
  return { onStartShouldSetResponderCapture: () => isJustOver(openedAt) };
};
