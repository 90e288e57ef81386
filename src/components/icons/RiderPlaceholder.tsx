import { memo } from 'react';
import { Circle, Path, Svg, type SvgProps } from '@/platform/svg';
import { placeholderTones as tones } from './placeholderTones';
import { riderClothes, riderFace } from './riderPaths';

/** Stands for a person without a photo: a rider with a helmet. The `fill` is the ground's colour. */
export const RiderPlaceholder = memo(function RiderPlaceholder({
  fill = tones.ground,
  ...rest
}: Omit<SvgProps, 'children'>) {
  return (
    <Svg width={54} height={54} viewBox="0 0 100 100" aria-hidden {...rest}>
      <Circle cx={50} cy={50} r={50} fill={fill} />
      <Path d={riderFace} fill={tones.accent} />
      <Path d={riderClothes} fill={tones.shade} />
    </Svg>
  );
});
