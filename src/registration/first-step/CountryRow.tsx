/*
 * Shows the chosen country, or the caption in a paler style, as a pressable row with its error
 * underneath. It keeps no state: a press goes to the parent, which lets the person choose and
 * passes the new `country` back.
 */
import { mdiChevronRight } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { FieldError } from '@/components/inputs/FieldError';
import { t } from '@/core/i18n/first';
import { colors, font } from '@/core/theme';

/**
 * Leave `country` undefined while there is none: `??` puts the caption in for a missing value, but
 * not for an empty string.
 */
type Props = { country?: string; error?: string; onPress: () => void };

export const CountryRow = ({ country, error, onPress }: Props) => (
  <View>
    <Touchable
      onPress={onPress}
      accessibilityLabel={t('General.COUNTRY')}
      accessibilityValue={{ text: country }}
      style={[styles.row, error ? styles.invalid : null]}
    >
      <Text style={[styles.name, !country && styles.placeholder]}>{country ?? t('General.COUNTRY')}</Text>
      <Icon path={mdiChevronRight} size={24} color={colors.slateGray} />
    </Touchable>
    <FieldError error={error} style={styles.error} />
  </View>
);

/**
 * `invalid` follows `row` in the style array, so it replaces the colour of the line and leaves its
 * width.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.mintGreen,
  },
  invalid: { borderBottomColor: colors.red },
  name: { flex: 1, fontFamily: font.BOLD, fontSize: font.normal, color: colors.richBlack },
  placeholder: { color: colors.steelGray },
  error: { marginBottom: space.small },
});
