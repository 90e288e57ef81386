import { memo, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { radius, shadow, space } from '@/components/design';
import { useInterval } from '@/components/hooks';
import { ColorfulSvg } from '@/components/icons';
import { Row } from '@/components/layout';
import { formatDistanceKm, formatDurationSecondsToHhMmSs, formatSpeedKph } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';
import { appState } from '@/platform/app-state';
import { getSpeedColor } from '../map/path';

type Props = {
  /** km/h */
  speed?: number;
  /** km */
  distance: number;
  baseTime: number;
  isGpsDead: boolean;
  style?: StyleProp<ViewStyle>;
};

export const RideControls = ({ speed, distance, baseTime, isGpsDead, style }: Props) => (
  <View style={[styles.panel, style]}>
    <Row style={styles.state}>
      <GpsOnIcon isGpsDead={isGpsDead} />
      <Text style={styles.stateText}>
        {t(isGpsDead ? 'TrainingDiary.GPS_TRACKER.GPS_TRACKER_WAIT' : 'TrainingDiary.GPS_TRACKER.GPS_TRACKER_ON')}
      </Text>
    </Row>
    <Text style={[styles.speed, { color: getSpeedColor(speed) }]}>{formatSpeedKph(speed)}</Text>
    <Text style={styles.distance}>{formatDistanceKm(distance)}</Text>
    <TimerText baseTime={baseTime} />
  </View>
);

const usePulse = (isStill: boolean) => {
  const [pulse] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isStill) return;
    const manner = { duration: 500, isInteraction: false, useNativeDriver: hasNativeDriver };
    const beating = Animated.loop(
      Animated.sequence([
        Animated.timing(pulse, { ...manner, toValue: 1, easing: Easing.bounce }),
        Animated.timing(pulse, { ...manner, toValue: 0, delay: 1000 }),
      ]),
    );
    beating.start();
    return () => {
      beating.stop();
      pulse.setValue(0);
    };
  }, [pulse, isStill]);
  return pulse;
};

const GpsOnIcon = memo(function GpsOnIcon({ isGpsDead, style }: Pick<Props, 'isGpsDead' | 'style'>) {
  const pulse = usePulse(isGpsDead);
  return (
    <View style={[styles.iconCircle, style]}>
      <Animated.View style={[styles.disc, { opacity: pulse, transform: [{ scale: pulse }] }]} />
      <View>
        <ColorfulSvg.Location width={20} height={20} fill={colors.richBlack} />
      </View>
    </View>
  );
});

const TimerText = ({ baseTime }: Pick<Props, 'baseTime'>) => {
  const [lastTick, setLastTick] = useState(baseTime);
  useInterval(() => {
    // As of the ride's progress, nothing is drawn of it in the background.
    if (appState.current !== 'background') setLastTick(Date.now());
  }, 1000);
  // Rounded: a tick that comes a moment early would show the same second twice.
  const seconds = Math.round((lastTick - baseTime) / 1000);
  return (
    <Text role="timer" style={styles.time}>
      {formatDurationSecondsToHhMmSs(seconds)}
    </Text>
  );
};

const styles = StyleSheet.create({
  panel: {
    // On a small phone the rest is needed for the viewers' names.
    maxWidth: '64%',
    gap: space.xSmall,
    padding: space.large,
    borderRadius: radius.card,
    backgroundColor: '#ffffffcc',
    ...shadow.card,
  },
  state: { alignItems: 'center', gap: space.small, marginBottom: space.xSmall },
  stateText: { flexShrink: 1, fontFamily: font.REGULAR, fontSize: font.small, color: colors.richBlack },
  iconCircle: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  disc: { position: 'absolute', width: 28, height: 28, borderRadius: 14, backgroundColor: colors.softOrange },
  speed: { fontFamily: font.BOLD, fontSize: font.xLarge, fontVariant: ['tabular-nums'] },
  distance: { fontFamily: font.BOLD, fontSize: font.large, fontVariant: ['tabular-nums'], color: colors.richBlack },
  time: { fontFamily: font.BOLD, fontSize: font.large, fontVariant: ['tabular-nums'], color: colors.slateGray },
});
