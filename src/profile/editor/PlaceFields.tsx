import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons';
import { ClearButton } from '@/components/buttons/ClearButton';
import { countryIcon, mapIcon } from '@/components/icons';
import { Field, useValue } from '@/components/inputs/form';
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
import type { Editor } from './useProfileEditor';

/** The country, and for Sweden the district. */
export const PlaceFields = ({ editor, canClear = false }: { editor: Editor; canClear?: boolean }) => {
  const countries = useAppSelector(({ shared }) => shared.countries);
  const districts = useAppSelector(({ shared }) => shared.districts);
  const country = useValue(editor.form, 'country');
  const district = useValue(editor.form, 'district');
  return (
    <>
      <SearchField
        editor={editor}
        name="country"
        icon={countryIcon}
        placeholder={t('General.COUNTRY')}
        shown={getCountryNameBasedOnLocaleTraslation(country)}
        search={{ searchList: countries ?? [] }}
        canClear={canClear}
      />
      {country?.originalName === swedenCountryTranslations.originalName && (
        <SearchField
          editor={editor}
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
  editor: Editor;
  name: 'country' | 'district';
  icon: PictureSource;
  placeholder: string;
  shown: string | undefined;
  search: Pick<SearchScreenParams, 'searchList' | 'headerTitle'>;
  canClear: boolean;
};

const SearchField = ({ editor, name, icon, placeholder, shown, search, canClear }: SearchFieldProps) => {
  const { form, places } = editor;
  const navigation = useNavigation();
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
    <Field form={form} name={name}>
      {({ fault }) => (
        <FieldRow ref={places.of(name)} fault={fault} icon={icon}>
          <Touchable onPress={open} accessibilityLabel={spokenField(placeholder, shown)} style={styles.field}>
            <Text style={[styles.value, !shown && styles.placeholder]}>{shown ?? placeholder}</Text>
          </Touchable>
          {canClear && !!shown && (
            <ClearButton accessibilityLabel={`${t('Calendar.DELETE')} ${shown}`} onPress={clear} />
          )}
        </FieldRow>
      )}
    </Field>
  );
};

const styles = StyleSheet.create({
  field: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  value: { fontFamily: font.BOLD, fontSize: font.normal, color: colors.richBlack },
  placeholder: { color: colors.steelGray },
});
