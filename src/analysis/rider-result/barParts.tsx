import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { radius, shadow, space } from '@/components/design';
import { colors } from '@/core/theme';
import { LinearGradient } from '@/platform/linear-gradient';

export const BAR_HEIGHT = 20;
const TIP = 6;
/** Wider than any bubble, which stands in its middle. */
const BUBBLE_FRAME = 200;

type Stops = { colors: readonly [string, string, ...string[]]; locations: readonly [number, number, ...number[]] };

/** From 0 at the left end of what holds it to 1 at the right. */
type Placed = { position: number };

export const placeAt = (position: number) => ({ left: `${position * 100}%` as const });

const [LEFT, RIGHT] = [
  { x: 0, y: 0 },
  { x: 1, y: 0 },
];

export const GradientBar = (stops: Stops) => <LinearGradient {...stops} start={LEFT} end={RIGHT} style={styles.bar} />;

export const BarMarker = ({ position, testID }: Placed & { testID?: string }) => (
  <View testID={testID} style={[styles.marker, placeAt(position)]} />
);

type BubbleProps = Placed & { points: 'up' | 'down'; minWidth: number; children: ReactNode };

export const BarBubble = ({ position, points, minWidth, children }: BubbleProps) => (
  <View style={[styles.bubbleFrame, placeAt(position), points === 'down' && styles.reversed]}>
    <View style={[styles.tip, points === 'down' && styles.turned]} />
    <View style={[styles.bubble, { minWidth }]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  bar: { height: BAR_HEIGHT, borderRadius: BAR_HEIGHT / 2 },
  marker: {
    position: 'absolute',
    top: 0,
    width: BAR_HEIGHT,
    height: BAR_HEIGHT,
    marginLeft: -BAR_HEIGHT / 2,
    borderRadius: BAR_HEIGHT / 2,
    borderWidth: 4,
    borderColor: colors.white,
    backgroundColor: '#4D4D4D',
  },
  bubbleFrame: { width: BUBBLE_FRAME, marginLeft: -BUBBLE_FRAME / 2, marginVertical: 2, alignItems: 'center' },
  reversed: { flexDirection: 'column-reverse' },
  tip: {
    zIndex: 1,
    borderLeftWidth: TIP,
    borderRightWidth: TIP,
    borderBottomWidth: TIP,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: colors.white,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  bubble: {
    ...shadow.card,
    alignItems: 'center',
    padding: space.xSmall,
    borderRadius: radius.small,
    backgroundColor: colors.white,
  },
});
