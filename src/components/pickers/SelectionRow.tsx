import { mdiChevronRight } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { colors, font } from '@/core/theme';

type Props = {
  label: string;
  value?: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A form row that is answered elsewhere: on a sheet or on a screen of its own. */
export const SelectionRow = ({ label, value, onPress, disabled = false, style }: Props) => (
  <Touchable onPress={onPress} disabled={disabled} style={[styles.row, disabled && styles.disabled, style]}>
    <Text style={styles.label}>{label}</Text>
    {value ? <Text style={styles.value}>{value}</Text> : null}
    <Icon path={mdiChevronRight} size={24} color={colors.lightgray} style={styles.chevron} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: space.small,
    backgroundColor: colors.white,
  },
  label: { flexGrow: 1, flexShrink: 1, fontFamily: font.REGULAR, fontSize: font.normal, color: colors.richBlack },
  value: {
    flexShrink: 1,
    marginLeft: space.medium,
    fontFamily: font.BOLD,
    fontSize: font.normal,
    color: colors.richBlack,
    textAlign: 'right',
  },
  // Its picture ends where a cross above or below it does.
  chevron: { marginRight: -4 },
  disabled: { opacity: 0.5 },
});
