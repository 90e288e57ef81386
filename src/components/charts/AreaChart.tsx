import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/platform/svg';
import { linearScale, type Range } from './scales';

type Props = {
  /** Joined in this order. */
  points: readonly { x: number; y: number }[];
  range: Range;
  /** The values that get a grid line, and a mark in the axis column at the left. */
  ticks: readonly number[];
  renderTick: (value: number) => ReactNode;
  /** Of the plot, without the axis column. */
  width: number;
  height: number;
  lineColor: string;
  fillColor: string;
  accessibilityLabel: string;
};

const TICK_SIZE = 30;

export const AreaChart = ({ points, range, ticks, renderTick, width, height, ...look }: Props) => {
  const xs = points.map(({ x }) => x).sort((a, b) => a - b);
  const xOf = linearScale([xs[0] ?? 0, xs.at(-1) ?? 0], [1, width - 1]);
  // The highest and the lowest mark are centred on their lines too.
  const yOf = linearScale(range, [height - TICK_SIZE / 2, TICK_SIZE / 2]);
  const placed = points.map(({ x, y }) => [xOf(x).toFixed(1), yOf(y).toFixed(1)]);
  const line = `M${placed.join('L')}`;
  const area = `${line}V${yOf(range[0])}H${placed[0]?.[0]}Z`;
  const grid = ticks.map((tick) => `M0,${yOf(tick)}H${width}`).join('');
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={look.accessibilityLabel} style={styles.chart}>
      <View style={styles.axis}>
        {ticks.map((tick) => (
          <View key={tick} style={[styles.tick, { top: yOf(tick) - TICK_SIZE / 2 }]}>
            {renderTick(tick)}
          </View>
        ))}
      </View>
      <Svg width={width} height={height} aria-hidden>
        <Path d={area} fill={look.fillColor} />
        <Path d={grid} fill="none" stroke="#000000" strokeOpacity={0.12} />
        <Path d={line} fill="none" stroke={look.lineColor} strokeWidth={1.5} strokeLinejoin="round" />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', gap: 10 },
  axis: { width: TICK_SIZE },
  tick: { position: 'absolute', width: TICK_SIZE, height: TICK_SIZE, alignItems: 'center', justifyContent: 'center' },
});
