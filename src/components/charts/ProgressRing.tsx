import { StyleSheet } from 'react-native';
import { Circle, Svg } from '@/platform/svg';

type Props = { size: number; thickness: number; progress: number; color: string; trackColor: string };

/** Lies over whatever its parent centres. `progress` runs from 0 to 1. */
export const ProgressRing = ({ size, thickness, progress, color, trackColor }: Props) => {
  const radius = (size - thickness) / 2;
  const round = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: thickness, fill: 'none' };
  return (
    <Svg width={size} height={size} style={styles.ring} aria-hidden>
      <Circle {...ring} stroke={trackColor} />
      <Circle {...ring} stroke={color} strokeDasharray={[progress * round, round]} />
    </Svg>
  );
};

const styles = StyleSheet.create({
  // A circle's line begins at its right; the ring fills from the top.
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
