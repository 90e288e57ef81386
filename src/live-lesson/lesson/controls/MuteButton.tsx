import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProgressRing } from '@/components/charts/ProgressRing';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { getLocalizedSoundPlayer, type SoundPlayer } from '../../soundPlayers';
import { TrainingImages } from '../../TrainingImages';
import { GROUND } from '../lessonLook';

const HOLD_MS = 3000;
const RELEASE_MS = 500;
const ON_COLOR = '#61cf79';

/** Without a taker for the long press, a phone's browser ends the touch to open its own menu. */
const keepTouch = () => undefined;

type Props = { isMuted: boolean; onToggleMuted(): void; style: StyleProp<ViewStyle> };

/** Has to be held, so that a phone in a rider's pocket mutes nobody. */
export const MuteButton = ({ isMuted, onToggleMuted, style }: Props) => {
  const [isHolding, setIsHolding] = useState(false);
  const cues = useRef<Record<'muted' | 'unmuted', SoundPlayer>>(undefined);

  useEffect(() => {
    const made = { muted: getLocalizedSoundPlayer('muted.m4a'), unmuted: getLocalizedSoundPlayer('unmuted.m4a') };
    cues.current = made;
    return () => {
      made.muted.release();
      made.unmuted.release();
    };
  }, []);

  const toggle = () => {
    cues.current?.[isMuted ? 'unmuted' : 'muted'].play();
    onToggleMuted();
  };
  const onHeld = useEffectEvent(toggle);
  useEffect(() => {
    if (!isHolding) return;
    const timer = setTimeout(() => onHeld(), HOLD_MS);
    return () => clearTimeout(timer);
  }, [isHolding]);

  const color = isMuted ? colors.cherry : ON_COLOR;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${t('Training.MICROPHONE')}: ${t(isMuted ? 'Training.UNMUTE' : 'Training.MUTE')}`}
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={toggle}
      // An iPhone lists the action, but a double tap would only touch the button.
      onAccessibilityTap={toggle}
      onPressIn={() => setIsHolding(true)}
      onPressOut={() => setIsHolding(false)}
      onLongPress={keepTouch}
      style={style}
    >
      <View style={[styles.disc, isMuted && styles.mutedDisc]}>
        <HoldRing isHolding={isHolding} color={color} />
        <Icon path={isMuted ? TrainingImages.mutedImage : TrainingImages.unmutedImage} color={color} />
      </View>
    </Pressable>
  );
};

const HoldRing = ({ isHolding, color }: { isHolding: boolean; color: string }) => {
  const [fill] = useState(() => new Animated.Value(0));
  const [progress, setProgress] = useState(0);

  useEffect(() => {
    const listening = fill.addListener(({ value }) => setProgress(value));
    if (isHolding) fill.setValue(0);
    const course = isHolding
      ? { toValue: 1, duration: HOLD_MS, easing: Easing.linear }
      : { toValue: 0, duration: RELEASE_MS, easing: Easing.quad };
    const animation = Animated.timing(fill, { ...course, useNativeDriver: false });
    animation.start();
    return () => {
      animation.stop();
      fill.removeListener(listening);
    };
  }, [fill, isHolding]);

  return <ProgressRing size={40} thickness={5} progress={progress} color={color} trackColor={colors.white20} />;
};

const styles = StyleSheet.create({
  disc: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: GROUND,
  },
  // Red on dark can't be made out in the sun.
  mutedDisc: { backgroundColor: colors.white },
});
