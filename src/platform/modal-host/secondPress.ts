import { useState } from 'react';

const DOUBLE_TAP_MILLIS = 300;

const catchesTapsSoonAfter = (happenedAt: () => number) => ({
  onStartShouldSetResponderCapture: () => performance.now() - happenedAt() < DOUBLE_TAP_MILLIS,
});

/** On a phone the modal that fades out takes the second tap itself. */
export const catchSecondClicks = (): (() => void) | undefined => undefined;

let newScreenAt = 0;

/** Android and new iPhones let a screen be pressed while it still slides in. */
export const endDoubleClick = () => {
  newScreenAt = performance.now();
};

/** For the view around all screens: it takes the second tap of the double one that brought a new screen. */
export const newScreenPressGuard = catchesTapsSoonAfter(() => newScreenAt);

/** For the view of a modal that opens: it takes the second tap of the double one that opened it. */
export const useOpeningPressGuard = () => {
  const [openedAt] = useState(() => performance.now());
  return catchesTapsSoonAfter(() => openedAt);
};
