import type { ImageStyle, StyleProp } from 'react-native';

export type TintedPictureProps = {
  uri: string;
  /** Without one the picture keeps its own colours. */
  color?: string;
  /** Must give a size; the picture is fitted into it. */
  style: StyleProp<ImageStyle>;
  /** Without one it is an ornament, which screen readers leave out. */
  accessibilityLabel?: string;
  onError(): void;
};
