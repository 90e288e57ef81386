import { StackActions, useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { ClearButton } from '@/components/buttons/ClearButton';
import { space } from '@/components/design';
import { useMissingLists } from '@/components/hooks/useMissingLists';
import { Autocomplete } from '@/components/inputs/Autocomplete';
import { Input } from '@/components/inputs/Input';
import { LabelText } from '@/components/inputs/LabelText';
import type { SearchItem } from '@/components/searchable-list/searchItem';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { getCountryNameBasedOnLocaleTraslation, swedenCountryTranslations } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { changeName, searchByForm, selectCompetence, selectCountry, selectDistrict } from '@/state/trainers';
import { ResultsHeading } from './SearchStatus';

export const SearchForm = memo(function SearchForm() {
  useMissingLists();
  const dispatch = useAppDispatch();
  const runSearch = () => {
    Keyboard.dismiss();
    dispatch(searchByForm()).catch(logUnhandled('TrainersHome'));
  };
  return (
    <>
      <View style={styles.form}>
        <NameField onSubmit={runSearch} />
        <SkillField />
        <PlaceFields />
        <Btn text={t('Trainers.SEARCH')} onPress={runSearch} style={styles.button} />
      </View>
      <ResultsHeading />
    </>
  );
});

const NameField = ({ onSubmit }: { onSubmit(): void }) => {
  const dispatch = useAppDispatch();
  const name = useAppSelector(({ trainers }) => trainers.name);
  const placeholder = t('Trainers.SEARCH_BY_NAME');
  return (
    <View style={styles.nameRow}>
      <Input
        value={name ?? ''}
        placeholder={placeholder}
        placeholderTextColor={colors.slateGray}
        autoCapitalize="words"
        autoCorrect={false}
        returnKeyType="search"
        onChange={(typed) => dispatch(changeName(typed))}
        onSubmitEditing={onSubmit}
        style={styles.name}
      />
      <ClearButton
        accessibilityLabel={`${t('Marnfeld.RESULT.COMPARE.OVERLAY.CLEAR')}, ${placeholder}`}
        onPress={() => dispatch(changeName(null))}
        style={styles.clear}
      />
    </View>
  );
};

const SkillField = () => {
  const dispatch = useAppDispatch();
  const skill = useAppSelector(({ trainers }) => trainers.competence);
  const skills = useAppSelector(({ shared }) => shared.competences);
  return (
    <PickField
      label={t('Trainers.COMPETENCE')}
      placeholder={t('Trainers.ENTER_COMPETENCE')}
      headerTitle={t('Registration.COMPETENCE')}
      value={skill?.name}
      items={skills ?? []}
      onChange={(picked) => dispatch(selectCompetence(picked))}
    />
  );
};

const PlaceFields = () => {
  const dispatch = useAppDispatch();
  const country = useAppSelector(({ trainers }) => trainers.country);
  const district = useAppSelector(({ trainers }) => trainers.district);
  const countries = useAppSelector(({ shared }) => shared.countries);
  const districts = useAppSelector(({ shared }) => shared.districts);
  return (
    <>
      <PickField
        label={t('General.COUNTRY')}
        placeholder={t('General.COUNTRY')}
        value={getCountryNameBasedOnLocaleTraslation(country)}
        items={countries ?? []}
        onOpen={() => dispatch(selectDistrict())}
        onChange={(picked) => {
          dispatch(selectCountry(picked));
          dispatch(selectDistrict());
        }}
      />
      {country?.originalName === swedenCountryTranslations.originalName && (
        <PickField
          label={t('General.DISTRICT')}
          placeholder={t('Trainers.ENTER_DISTRICT')}
          headerTitle={t('General.DISTRICT')}
          value={district?.name}
          items={districts?.map((name) => ({ name })) ?? []}
          onChange={(picked) => dispatch(selectDistrict(picked))}
        />
      )}
    </>
  );
};

type PickFieldProps<Item> = {
  label: string;
  placeholder: string;
  headerTitle?: string;
  value?: string;
  items: readonly Item[];
  onOpen?(): void;
  /** Hears nothing when the field is cleared. */
  onChange(item?: Item): void;
};

const PickField = <Item extends SearchItem>(props: PickFieldProps<Item>) => {
  const { label, placeholder, headerTitle, value, items, onOpen, onChange } = props;
  const navigation = useNavigation();
  const open = () => {
    // A second press, while the list comes in, would open it twice.
    if (!navigation.isFocused()) return;
    navigation.dispatch(StackActions.push('SearchScreen', { searchList: items, action: onChange, headerTitle }));
    onOpen?.();
  };
  return (
    <View>
      <LabelText text={label} />
      <Autocomplete
        value={value}
        placeholder={placeholder}
        onFocus={open}
        onClean={() => onChange()}
        style={!!value && styles.picked}
        styleContainer={styles.pickRow}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { gap: space.large, paddingTop: space.small },
  nameRow: { justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: colors.lightBlueGray },
  name: { height: 52, paddingRight: 40, fontFamily: font.REGULAR, fontSize: font.small },
  clear: { position: 'absolute', right: 0 },
  pickRow: { height: 44 },
  picked: { color: colors.richBlack },
  button: { marginTop: space.xSmall },
});
