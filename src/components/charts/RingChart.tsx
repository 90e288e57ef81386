import type { ReactNode } from 'react';
import { View } from 'react-native';
import { colors, font } from '@/core/theme';
import { Path, Svg, SvgText } from '@/platform/svg';
import { ringShapes, type Slice, type SliceShape } from './ringShapes';

type Props = {
  slices: readonly Slice[];
  size: number;
  /** The hole's share of the ring's radius. */
  innerRadius: number;
  spacing?: number;
  accessibilityLabel: string;
  /** Drawn over the slices. */
  renderLabels?: (shapes: SliceShape[]) => ReactNode;
};

const EMPTY_RING = [{ value: 1, color: colors.lightPaleGray }];

export const RingChart = ({ slices, size, innerRadius, spacing = 0, accessibilityLabel, renderLabels }: Props) => {
  const outer = size / 2;
  const ring = { outer, inner: outer * innerRadius, spacing };
  const shapes = ringShapes(slices, ring);
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={accessibilityLabel}>
      <Svg width={size} height={size} viewBox={`${-outer} ${-outer} ${size} ${size}`} aria-hidden>
        {(shapes.length > 0 ? shapes : ringShapes(EMPTY_RING, ring)).map(({ index, path, color }) => (
          <Path key={index} d={path} fill={color} />
        ))}
        {renderLabels?.(shapes)}
      </Svg>
    </View>
  );
};

const LABEL_SIZE = 21;
/** From the middle of a figure down to its baseline. Phones and browsers centre on different lines by themselves. */
const HALF_A_FIGURE = 0.35 * LABEL_SIZE;

export const PieLabels = ({ shapes }: { shapes: SliceShape[] }) =>
  shapes.map(({ index, value, labelPoint }) => (
    <SvgText
      key={index}
      x={labelPoint.x}
      y={labelPoint.y + HALF_A_FIGURE}
      textAnchor="middle"
      fontFamily={font.BOLD}
      fontSize={LABEL_SIZE}
      fill={colors.white}
      stroke="#555555"
      strokeWidth={0.2}
    >
      {String(value)}
    </SvgText>
  ));
