import type { ComponentType, ReactElement } from 'react';
import { unstable_createElement as createElement, StyleSheet } from 'react-native';
import type {
  CircleProps,
  ClipPathProps,
  GProps,
  LinearGradientProps,
  PathProps,
  RectProps,
  StopProps,
  SvgProps,
  TextProps,
} from 'react-native-svg';

export type { SvgProps } from 'react-native-svg';

declare module 'react-native' {
  /** In the browser only: any element of the page, with the styles of this library. */
  export const unstable_createElement: (tag: string, props: object) => ReactElement;
}

/** The browser draws these itself. Only the frame takes a style and a name for screen readers. */
export const Svg = ({ style, ...props }: SvgProps) => createElement('svg', { ...props, style: [styles.frame, style] });

// As on a phone, where a long text beside it doesn't press it together.
const styles = StyleSheet.create({ frame: { flexShrink: 0 } });

// React takes a tag's name wherever it takes a component.
const element = <Props>(tag: string) => tag as unknown as ComponentType<Props>;

export const Circle = element<CircleProps>('circle');
export const ClipPath = element<ClipPathProps>('clipPath');
export const Defs = element<object>('defs');
export const G = element<GProps>('g');
export const LinearGradient = element<LinearGradientProps>('linearGradient');
export const Path = element<PathProps>('path');
export const Rect = element<RectProps>('rect');
export const Stop = element<StopProps>('stop');
export const SvgText = element<TextProps>('text');
