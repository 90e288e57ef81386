import type { ViewStyle } from 'react-native';

/** For a view that is dragged: keeps a browser from scrolling the page or marking texts under the finger. */
export const dragAreaStyle: ViewStyle = {};

/** For a view that is dragged sideways inside a page that scrolls up and down. */
export const sidewaysDragStyle: ViewStyle = {};

/** At the end of a drag. A phone has cancelled the press of the button on which it began; a browser has not. */
export const cancelPressAfterDrag = (): void => undefined;
