import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { colors } from '@/core/theme';
import { Path, Svg } from '@/platform/svg';

type IconProps = {
  /** Path data on a field of 24 by 24. */
  path: string;
  size?: number;
  color?: string;
  /** Its `color` is the icon's where no other is given. */
  style?: StyleProp<TextStyle>;
  /** An icon without one is decoration and stays silent for screen readers. */
  accessibilityLabel?: string;
};

export const Icon = memo(function Icon({ path, size = 24, color, style, accessibilityLabel }: IconProps) {
  const { color: styledColor, ...place } = StyleSheet.flatten(style) ?? {};
  const drawing = (
    <Svg width={size} height={size} viewBox="0 0 24 24" style={place} aria-hidden>
      <Path d={path} fill={color ?? styledColor ?? colors.richBlack} />
    </Svg>
  );
  return accessibilityLabel === undefined ? (
    drawing
  ) : (
    <View accessible accessibilityRole="image" accessibilityLabel={accessibilityLabel}>
      {drawing}
    </View>
  );
});
