import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { radius, space } from '@/components/design';
import { useInterval } from '@/components/hooks';
import { colors, font } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';
import { AnalysisVideoLimits } from '../../vocabulary';

const { MAX_DURATION_MILLIS } = AnalysisVideoLimits;

const mmSs = (millis: number) => dayjs.utc(millis).format('mm:ss');

const datesDifferenceMmSs = (start: Date, end: number) =>
  mmSs(Math.min(Math.max(0, end - start.getTime()), MAX_DURATION_MILLIS));

type Props = { startDateTime: Date; style?: StyleProp<ViewStyle> };

export const RecordingIndicator = ({ startDateTime, style }: Props) => {
  const [now, setNow] = useState(Date.now);
  useInterval(() => setNow(Date.now()), 1000);
  const opacity = useBlinking();

  return (
    <View role="timer" accessible style={[styles.pill, style]}>
      <Animated.View style={[styles.dot, { opacity }]} />
      <Text style={[styles.text, styles.time]}>{datesDifferenceMmSs(startDateTime, now)}</Text>
      <Text style={styles.text}> / </Text>
      <Text style={[styles.text, styles.time]}>{mmSs(MAX_DURATION_MILLIS)}</Text>
    </View>
  );
};

const useBlinking = () => {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const rest = { useNativeDriver: hasNativeDriver, isInteraction: false };
    const blinking = Animated.loop(
      Animated.sequence([
        Animated.timing(opacity, { toValue: 0, delay: 800, duration: 200, easing: Easing.out(Easing.cubic), ...rest }),
        Animated.timing(opacity, { toValue: 1, duration: 50, easing: Easing.in(Easing.cubic), ...rest }),
      ]),
    );
    blinking.start();
    return () => blinking.stop();
  }, [opacity]);
  return opacity;
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.medium,
    paddingVertical: space.small,
    borderRadius: radius.pill,
    backgroundColor: '#00000066',
  },
  dot: { width: 14, height: 14, marginRight: space.xSmall, borderRadius: 7, backgroundColor: '#FF0101' },
  text: { fontFamily: font.REGULAR, fontSize: font.small, color: colors.white },
  time: { minWidth: 50, textAlign: 'center' },
});
