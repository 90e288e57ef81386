import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageProps = {
  uri: string;
  /** What the page is, for screen readers. */
  title?: string;
  onLoad(): void;
  style?: StyleProp<ViewStyle>;
};
