import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { SelectionRow } from './SelectionRow';

type Props = { label: string; chosen?: readonly number[] | null; onPress: () => void; style?: StyleProp<ViewStyle> };

/** Tells how many entries of a list are chosen. */
export const ListSelect = ({ label, chosen, onPress, style }: Props) => (
  <SelectionRow
    label={label}
    value={chosen?.length ? String(chosen.length) : t('Profile.NOT_SELECTED')}
    onPress={onPress}
    style={[styles.row, style]}
  />
);

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: colors.mintGreen },
});
