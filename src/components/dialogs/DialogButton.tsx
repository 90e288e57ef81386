import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { ButtonLabel } from '@/components/buttons/ButtonLabel';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE } from '@/components/design';
import { colors } from '@/core/theme';

type Look = 'filled' | 'outlined' | 'lightOutlined' | 'danger';

type Props = {
  text: string;
  onPress?: () => void;
  look?: Look;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const DialogButton = ({ text, onPress, look = 'filled', disabled = false, style }: Props) => (
  <Touchable
    onPress={onPress}
    disabled={disabled}
    style={[styles.button, looks[look], style, disabled && styles.disabled]}
  >
    <ButtonLabel text={text} kind="secondary" style={look === 'danger' && styles.dangerLabel} />
  </Touchable>
);

/** Buttons that don't fit beside each other stand in full width, the last and most important one on top. */
export const DialogButtons = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.row, style]} />;

const looks = StyleSheet.create({
  filled: { borderColor: colors.tovanikGreen, backgroundColor: colors.tovanikGreen },
  outlined: { borderColor: colors.deepGreen, backgroundColor: colors.white },
  lightOutlined: { borderColor: colors.tovanikGreen, backgroundColor: colors.white },
  danger: { borderColor: colors.red, backgroundColor: colors.white },
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap-reverse',
    justifyContent: 'center',
    columnGap: space.medium,
    rowGap: space.medium,
    marginTop: 20,
  },
  button: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 140,
    minWidth: 140,
    maxWidth: 260,
    minHeight: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.medium,
    paddingVertical: space.small,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  disabled: { opacity: 0.4 },
  dangerLabel: { color: colors.red },
});
