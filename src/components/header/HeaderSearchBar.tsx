import { mdiClose, mdiMagnify } from '@mdi/js';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

type Props = Pick<
  TextInputProps,
  'value' | 'placeholder' | 'autoFocus' | 'onChangeText' | 'onFocus' | 'autoCapitalize' | 'autoCorrect'
> & {
  onSearch(): void;
  onClear(): void;
};

/** Stands on a header's green. */
export const HeaderSearchBar = ({ onSearch, onClear, ...field }: Props) => (
  <View style={styles.search}>
    <IconButton
      path={mdiMagnify}
      size={20}
      color={colors.white}
      accessibilityLabel={t('Trainers.SEARCH')}
      onPress={onSearch}
    />
    <TextInput
      autoCapitalize="sentences"
      {...field}
      returnKeyType="search"
      selectionColor={colors.white}
      placeholderTextColor={colors.white60}
      aria-label={field.placeholder ?? t('Trainers.SEARCH')}
      style={styles.field}
    />
    <IconButton
      path={mdiClose}
      size={18}
      color={colors.white}
      accessibilityLabel={t('Marnfeld.RESULT.COMPARE.OVERLAY.CLEAR')}
      onPress={onClear}
    />
  </View>
);

const styles = StyleSheet.create({
  search: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 10,
    borderRadius: 20,
    backgroundColor: colors.white20,
  },
  field: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: font.REGULAR,
    fontSize: font.xNormal,
    color: colors.white,
  },
});
