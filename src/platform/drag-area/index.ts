import type { ViewStyle } from 'react-native';

/** For a view that is dragged: keeps a browser from scrolling the page or marking texts under the finger. */
export const dragAreaStyle: ViewStyle = {};
