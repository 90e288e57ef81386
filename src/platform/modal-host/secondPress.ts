import { useState } from 'react';

const DOUBLE_TAP_MILLIS = 300;

/** On a phone the modal that fades out takes the second tap itself. */
export const catchSecondClicks = (): (() => void) | undefined => undefined;

/** Screens of a phone slide, and their stack decides about taps meanwhile. */
export const endDoubleClick = (): void => undefined;

/** For the view of a modal that opens: it takes the second tap of the double one that opened it. */
export const useOpeningPressGuard = () => {
  const [openedAt] = useState(() => performance.now());
  return { onStartShouldSetResponderCapture: () => performance.now() - openedAt < DOUBLE_TAP_MILLIS };
};
