import { type ColorValue, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { colors } from '@/core/theme';
import type { SvgProps } from '@/platform/svg';

/** A drawing takes its colours and size from its style, like a text. */
type DrawingStyle = TextStyle & { stroke?: ColorValue };

export type DrawingProps = Omit<SvgProps, 'style' | 'children'> & { style?: StyleProp<DrawingStyle> };

/** What the caller gives as a property wins over the same thing in the style. */
export const svgPropsFromStyles = (props: DrawingProps): SvgProps => {
  const { color, stroke, width, height, ...place } = StyleSheet.flatten(props.style) ?? {};
  return {
    fill: color ?? colors.empty,
    ...(stroke != null && { stroke }),
    ...(isLength(width) && { width }),
    ...(isLength(height) && { height }),
    ...props,
    style: place,
  };
};

const isLength = (value: unknown): value is number | string => Boolean(value) && typeof value !== 'object';
