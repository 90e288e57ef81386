import { memo, useId } from 'react';
import { StyleSheet } from 'react-native';
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from '@/platform/svg';
import { createSmoothSvgPath } from './createSmoothSvgPath';
import { BASELINE, GRAPH_HEIGHT, type GraphPoint, SIDE_MARGIN } from './graphGeometry';

const GRID_COLOR = '#DBDBDB';

/** The line through a run of a graph's points, in a drawing just wide enough for them. */
export const GraphLine = memo(({ points }: { points: readonly GraphPoint[] }) => {
  const gradient = `gradient${useId().replace(/\W/g, '')}`;
  const [first, last] = [points[0], points.at(-1)];
  if (!first || !last || first === last) return null;

  const left = first.x - SIDE_MARGIN;
  const width = last.x + SIDE_MARGIN - left;
  return (
    <Svg
      width={width}
      height={GRAPH_HEIGHT}
      viewBox={`${left} 0 ${width} ${GRAPH_HEIGHT}`}
      fill="none"
      aria-hidden
      style={[styles.drawing, { left }]}
    >
      <Defs>
        <LinearGradient id={gradient} gradientUnits="userSpaceOnUse" x1={first.x} x2={last.x} y1={0} y2={0}>
          {points.map(({ x, color }, index) => (
            <Stop key={x} offset={index / (points.length - 1)} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Path d={createSmoothSvgPath(points)} stroke={`url(#${gradient})`} strokeWidth={8} />
      <Path
        d={points.map(({ x }) => `M ${x},0 V ${BASELINE}`).join(' ')}
        stroke={GRID_COLOR}
        strokeDasharray="4 2"
        strokeLinecap="round"
      />
      {points.map(({ x }) => (
        <Circle key={x} cx={x} cy={BASELINE} r={2} fill={GRID_COLOR} />
      ))}
    </Svg>
  );
});

const styles = StyleSheet.create({ drawing: { position: 'absolute', top: 0 } });
