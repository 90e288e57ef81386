import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons';
import { ClearButton } from '@/components/buttons/ClearButton';
import { countryIcon, mapIcon } from '@/components/icons';
import type { SearchScreenParams } from '@/components/searchable-list/SearchScreen';
import { spokenField } from '@/components/spokenField';
import { t } from '@/core/i18n';
import { getCountryNameBasedOnLocaleTraslation, swedenCountryTranslations } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { keyboard } from '@/platform/keyboard';
import type { PictureSource } from '@/platform/picture-file';
import { useAppSelector } from '@/state/hooks';
import { FieldRow } from './FieldRow';
import { districtName } from './fields';
import { useForm, useValue } from './formContext';

/** The country, and for Sweden the district. */
export const PlaceFields = ({ canClear = false }: { canClear?: boolean }) => {
  const countries = useAppSelector(({ shared }) => shared.countries);
  const districts = useAppSelector(({ shared }) => shared.districts);
  const country = useValue('country');
  const district = useValue('district');
  return (
    <>
      <SearchField
        name="country"
        icon={countryIcon}
        placeholder={t('General.COUNTRY')}
        shown={getCountryNameBasedOnLocaleTraslation(country)}
        search={{ searchList: countries ?? [] }}
        canClear={canClear}
      />
      {country?.originalName === swedenCountryTranslations.originalName && (
        <SearchField
          name="district"
          icon={mapIcon}
          placeholder={t('Trainers.ENTER_DISTRICT')}
          shown={districtName(district) ?? undefined}
          search={{
            searchList: districts?.map((name, id) => ({ name, id })) ?? [],
            headerTitle: t('General.DISTRICT'),
          }}
          canClear={canClear}
        />
      )}
    </>
  );
};

type SearchFieldProps = {
  name: 'country' | 'district';
  icon: PictureSource;
  placeholder: string;
  shown: string | undefined;
  search: Pick<SearchScreenParams, 'searchList' | 'headerTitle'>;
  canClear: boolean;
};

const SearchField = ({ name, icon, placeholder, shown, search, canClear }: SearchFieldProps) => {
  const navigation = useNavigation();
  const form = useForm();
  const open = () => {
    if (!navigation.isFocused()) return;
    keyboard.dismiss();
    navigation.dispatch(
      StackActions.push('SearchScreen', { ...search, fieldName: name, setFieldValue: form.setValue }),
    );
  };
  const clear = () => {
    form.setValue(name, null);
    form.touch(name);
  };
  return (
    <FieldRow name={name} icon={icon}>
      <Touchable onPress={open} accessibilityLabel={spokenField(placeholder, shown)} style={styles.field}>
        <Text style={[styles.value, !shown && styles.placeholder]}>{shown ?? placeholder}</Text>
      </Touchable>
      {canClear && !!shown && <ClearButton accessibilityLabel={`${t('Calendar.DELETE')} ${shown}`} onPress={clear} />}
    </FieldRow>
  );
};

const styles = StyleSheet.create({
  field: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  value: { fontFamily: font.BOLD, fontSize: font.normal, color: colors.richBlack },
  placeholder: { color: colors.steelGray },
});
