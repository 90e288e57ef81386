import { mdiArrowLeft, mdiArrowRight } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { colors, font } from '@/core/theme';

type Props = {
  direction: 'left' | 'right';
  /** Where it leads: in short beside the arrow, in full for screen readers. */
  label: string;
  accessibilityLabel: string;
  disabled?: boolean;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
};

export const PagingArrow = ({ direction, label, style, ...button }: Props) => (
  <Touchable
    {...button}
    style={[styles.button, direction === 'right' && styles.right, button.disabled && styles.disabled, style]}
  >
    <Icon path={direction === 'left' ? mdiArrowLeft : mdiArrowRight} size={18} color={colors.deepGreen} />
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xSmall,
    minWidth: 88,
    height: TOUCH_SIZE,
    paddingHorizontal: space.large,
  },
  right: { flexDirection: 'row-reverse' },
  disabled: { opacity: 0.5 },
  label: { fontFamily: font.REGULAR, fontSize: 13, color: colors.deepGreen },
});
