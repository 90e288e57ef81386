import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type RefreshControlProps = {
  refreshing: boolean;
  onRefresh(): void;
  /** The name of the button that stands in for the pull where there is a keyboard. */
  accessibilityLabel: string;
  /** Of the spinner on its white disc. */
  color: string;
  /** Of the spinner where it turns right on the list's background, as on iOS. */
  tintColor: string;
  /** How far below the list's top Android's disc comes to rest. */
  progressViewOffset?: number;
  /** These two are given by the list. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
