import { memo } from 'react';
import { colors } from '@/core/theme';
import { Circle, Path, Svg, type SvgProps } from '@/platform/svg';
import { placeholderTones as tones } from './placeholderTones';

/** Stands for a person without a photo: a rider with a helmet. The `fill` is the ground's colour. */
export const RiderPlaceholder = memo(function RiderPlaceholder({
  fill = tones.ground,
  ...rest
}: Omit<SvgProps, 'children'>) {
  return (
    <Svg width={54} height={54} viewBox="0 0 100 100" aria-hidden {...rest}>
      <Circle cx={50} cy={50} r={50} fill={fill} />
      <Path d={SHOULDERS} fill={tones.figure} />
      <Path d={NECK} fill={tones.accent} />
      <Path d={FACE} fill={colors.paleBlue} />
      <Path d={HELMET} fill={tones.figure} />
      <Path d={PEAK} fill={tones.shade} />
    </Svg>
  );
});

const SHOULDERS = 'M16.3 86.9C23.1 78.8 35.1 75 50 75s26.9 3.8 33.7 11.9a50 50 0 0 1-67.4 0z';
const NECK = 'M41 62h18v13.5c0 4.5-4 7.5-9 7.5s-9-3-9-7.5z';
const FACE = 'M32.5 42h35v10.5C67.5 64 60 73 50 73s-17.5-9-17.5-20.5z';
const HELMET =
  'M28 50.5C25.5 30 35 17.5 50 17.5S74.5 30 72 50.5c-.3 2-2.5 2.6-4.5 1.8-.5-3-1.5-5-3.5-6.5-9-3-19-3-28 0-2 1.5-3 3.5-3.5 6.5-2 .8-4.2.2-4.5-1.8z';
const PEAK = 'M33 44.5c10-5.5 24-5.5 34 0 2.5 1.5 2 4.7-1 4.2-10.5-2.2-21.5-2.2-32 0-3 .5-3.5-2.7-1-4.2z';
