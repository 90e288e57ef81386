import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type FocusAreaProps = {
  /** The keyboard focus has gone from the area to somewhere outside it. */
  onLeave(): void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
