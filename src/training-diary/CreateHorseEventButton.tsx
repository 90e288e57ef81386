import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, shadow, space } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

type Props = { onPress?: () => void; disabled?: boolean; style?: StyleProp<ViewStyle> };

/** Floats at the lower right of its container. */
export const CreateHorseEventButton = memo(function CreateHorseEventButton({
  onPress,
  disabled = false,
  style,
}: Props) {
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      activeOpacity={0.9}
      aria-label={t('TrainingDiary.NEW_TRAINING')}
      style={[styles.button, disabled && styles.disabled, style]}
    >
      <ColorfulSvg.Add style={styles.plus} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: {
    ...shadow.floating,
    position: 'absolute',
    right: space.large,
    bottom: space.large,
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.tovanikGreen,
  },
  disabled: { backgroundColor: colors.empty },
  plus: { width: 34, height: 34, color: colors.white },
});
