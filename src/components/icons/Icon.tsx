import { memo } from 'react';
import Svg, { Path } from 'react-native-svg';
import { styles } from '@/core/theme';

export type IconProps = {
  /** Path data on a field of 24 by 24. */
  path: string;
  size?: number;
  color?: string;
  /** An icon without one is decoration and stays silent for screen readers. */
  accessibilityLabel?: string;
};

export const Icon = memo(function Icon({
  path,
  size = 24,
  color = styles.colors.richBlack,
  accessibilityLabel,
}: IconProps) {
  const announced = accessibilityLabel !== undefined;
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      accessible={announced}
      accessibilityRole={announced ? 'image' : undefined}
      accessibilityLabel={accessibilityLabel}
      aria-hidden={!announced}
      importantForAccessibility={announced ? 'yes' : 'no-hide-descendants'}
    >
      <Path d={path} fill={color} />
    </Svg>
  );
});
