import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';

export const WORK_IN_PROGRESS_COLOR = '#FCB500';
const HALF_GLOW_MILLIS = 1000;

type Props = {
  /** From 0 to 1. */
  progress: number;
  colorA?: string;
  colorB?: string;
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
};

export const GlowingProgressBar = (props: Props) => {
  const { progress, colorA = WORK_IN_PROGRESS_COLOR, colorB = '#D19A0F', accessibilityLabel, style } = props;
  const width = useSpringingWidth(progress);
  const opacity = useGlow();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={accessibilityLabel}
      aria-valuenow={Math.round(progress * 100)}
      style={[styles.track, style]}
    >
      <Animated.View style={[styles.bar, { width, backgroundColor: colorA }]}>
        <Animated.View style={[StyleSheet.absoluteFill, { opacity, backgroundColor: colorB }]} />
      </Animated.View>
    </View>
  );
};

const useSpringingWidth = (progress: number) => {
  const [shown] = useState(() => new Animated.Value(progress));
  const [width] = useState(() =>
    shown.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'], extrapolate: 'clamp' }),
  );
  useEffect(() => {
    Animated.spring(shown, { toValue: progress, useNativeDriver: false, isInteraction: false }).start();
  }, [shown, progress]);
  useEffect(() => () => shown.stopAnimation(), [shown]);
  return width;
};

/** The second colour fades in over the first: a phone can do that without the script, for minutes on end. */
const useGlow = () => {
  const [glow] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const half = { duration: HALF_GLOW_MILLIS, useNativeDriver: hasNativeDriver, isInteraction: false };
    const glowing = Animated.loop(
      Animated.sequence([1, 0].map((toValue) => Animated.timing(glow, { ...half, toValue }))),
    );
    glowing.start();
    return () => glowing.stop();
  }, [glow]);
  return glow;
};

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: 3, backgroundColor: colors.velor.gray },
  bar: { height: 6, borderRadius: 3, overflow: 'hidden' },
});
