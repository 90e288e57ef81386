import { useState } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { radius } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';

/** Whoever films looks at the horse: the finger may be lifted anywhere. */
const WHOLE_SCREEN = 10_000;

type Props = { style?: StyleProp<ViewStyle>; onPress: () => void };

export const StartRecordingButton = ({ style, onPress }: Props) => {
  const [scale] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(0));

  const move = (toValue: number, scaleMillis: number, opacityMillis: number) =>
    Animated.parallel([
      Animated.timing(scale, { toValue, duration: scaleMillis, useNativeDriver: hasNativeDriver }),
      Animated.timing(opacity, { toValue, duration: opacityMillis, useNativeDriver: hasNativeDriver }),
    ]);
  const fill = () => move(1, 250, 400);

  return (
    <Pressable
      accessibilityRole="button"
      pressRetentionOffset={WHOLE_SCREEN}
      onPressIn={() => fill().start()}
      onPressOut={() => Animated.sequence([fill(), Animated.delay(100), move(0, 400, 250)]).start()}
      onPress={onPress}
      style={[styles.round, styles.ring, style]}
    >
      <View style={[styles.round, styles.disc]}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.feedback, { opacity, transform: [{ scale }] }]} />
        <Text style={styles.text}>{t('Marnfeld.LIVE_TRACK.START_RECORDING')}</Text>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  round: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  ring: { width: 93, height: 93, borderWidth: 8, borderColor: colors.white },
  disc: { width: 71, height: 71, backgroundColor: '#EF2C2C' },
  feedback: { borderRadius: radius.pill, backgroundColor: colors.red },
  text: { fontFamily: font.BOLD, fontSize: font.small, color: colors.white },
});
