import { Animated, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { TOUCH_SIZE } from '@/components/design';
import { t } from '@/core/i18n/first';
import { UserRole } from '@/core/settings';
import { colors, font, size } from '@/core/theme';
import { Touchable } from './Touchable';
import { useSlide } from './useSlide';

type Props = {
  role?: UserRole | null;
  onChange: (role: UserRole) => void;
  style?: StyleProp<ViewStyle>;
};

/** One switch: a press anywhere changes the role. */
export const RolePicker = ({ role, onChange, style }: Props) => {
  const isTrainer = role === UserRole.TRAINER;
  const { slideStyle, onLayout } = useSlide(isTrainer ? 1 : 0);
  return (
    <Touchable
      accessibilityRole="switch"
      aria-checked={isTrainer}
      aria-label={t('Profile.TRAINER_EXPERT')}
      onPress={() => onChange(role === UserRole.RIDER ? UserRole.TRAINER : UserRole.RIDER)}
      hitSlop={(TOUCH_SIZE - HEIGHT) / 2}
      style={[styles.pill, style]}
    >
      {role && <Animated.View onLayout={onLayout} style={[styles.mark, isTrainer && styles.right, slideStyle]} />}
      <Half text={t('Profile.RIDER')} active={role === UserRole.RIDER} />
      <Half text={t('Profile.TRAINER_EXPERT')} active={isTrainer} />
    </Touchable>
  );
};

const Half = ({ text, active }: { text: string; active: boolean }) => (
  <View style={styles.half}>
    <Text style={[styles.label, active && styles.activeLabel]}>{text}</Text>
  </View>
);

const HEIGHT = 40;

const styles = StyleSheet.create({
  pill: {
    width: '100%',
    height: HEIGHT,
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 30,
  },
  mark: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: '50%',
    borderRadius: 30,
    backgroundColor: colors.white,
  },
  right: { left: '50%' },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: {
    fontFamily: font.BOLD,
    // The longer Swedish word reaches the pill's ends otherwise.
    fontSize: size.isSmall ? font.xSmall : font.small,
    color: colors.white,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  activeLabel: { color: colors.richBlack },
});
