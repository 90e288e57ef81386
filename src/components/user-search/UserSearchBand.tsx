/*
 * Holds the search field, the choice of what to search by and the search button. Term and field
 * live here as state, and the parent learns of them through onSearch alone. It is called on each
 * keystroke, on submitting from the keyboard and by the button, so a parent that sends requests
 * has to limit their rate itself.
 */
import { mdiClose, mdiMagnify } from '@mdi/js';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { IconButton } from '@/components/buttons/IconButton';
import { RadioButton } from '@/components/buttons/RadioButton';
import { radius, space, TOUCH_SIZE } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { Input } from '@/components/inputs/Input';
import { SearchField } from '@/core/api';
import { t } from '@/core/i18n';
import { settings } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import { getUserId } from '@/state/profile';

/**
 * The order here is the order of the radio buttons. The constant assertion keeps the labels as
 * literal keys instead of plain strings. The field serves as React key and must therefore be
 * unique.
 */
const FIELDS = [
  { field: SearchField.NAME, label: 'Profile.NAME' },
  { field: SearchField.EMAIL, label: 'Profile.EMAIL' },
  { field: SearchField.PHONE, label: 'Profile.PHONE' },
] as const;

/** Holds what is typed and chosen, so that a keystroke leaves the results undrawn. */
export const UserSearchBand = ({ onSearch }: { onSearch: (searchField: SearchField, searchTerm: string) => void }) => {
  // Changes the placeholder only: this one account looks for customers, others for riders.
  const isInsuranceExpert = useAppSelector(getUserId) === settings.insuranceTrainerId;
  const [searchTerm, setSearchTerm] = useState('');
  // Starts with the name. Choosing another field starts no search by itself; the next keystroke,
  // submit or press of the button uses it.
  const [searchField, setSearchField] = useState<SearchField>(SearchField.NAME);
  // Passes on the typed text and not searchTerm, which still holds the previous value until the
  // next render. After "Ma", typing "j" reports "Maj", while searchTerm would still say "Ma".
  const type = (typed: string) => {
    setSearchTerm(typed);
    onSearch(searchField, typed);
  };
  // Repeats the search with the current state, for instance after another field was chosen for the
  // same term. An empty term is passed on too, and the parent decides what that means.
  const search = () => onSearch(searchField, searchTerm);
  return (
    <View style={styles.band}>
      <View style={styles.search}>
        <Icon path={mdiMagnify} size={20} color={colors.white} />
        <Input
          value={searchTerm}
          onChange={type}
          onSubmitEditing={search}
          placeholder={t(isInsuranceExpert ? 'Trainers.SEARCH_CUSTOMER' : 'Trainers.SEARCH_RIDER')}
          placeholderTextColor={colors.white}
          selectionColor={colors.white}
          autoCorrect={false}
          returnKeyType="search"
          styleContainer={styles.fieldRoom}
          style={styles.field}
        />
        <IconButton
          path={mdiClose}
          size={18}
          color={colors.white}
          accessibilityLabel={t('Marnfeld.RESULT.COMPARE.OVERLAY.CLEAR')}
          onPress={() => setSearchTerm('')}
        />
      </View>
      <View accessibilityRole="radiogroup" style={styles.choices}>
        {FIELDS.map(({ field, label }) => (
          <RadioButton
            key={field}
            selected={field === searchField}
            onSelected={() => setSearchField(field)}
            labelText={t(label)}
            customContainerStyle={styles.choice}
            labelStyle={styles.choiceLabel}
          />
        ))}
      </View>
      <Btn text={t('Trainers.SEARCH')} onPress={search} />
    </View>
  );
};

/**
 * The field drops its bottom border and takes the remaining width, so that icon, text and clear
 * button look like one pill.
 */
const styles = StyleSheet.create({
  band: { gap: space.small, padding: 20, paddingTop: space.small, backgroundColor: colors.deepGreen },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingLeft: space.large,
    borderRadius: radius.pill,
    backgroundColor: colors.white20,
  },
  fieldRoom: { flex: 1, width: 'auto' },
  field: {
    height: TOUCH_SIZE,
    borderBottomWidth: 0,
    fontFamily: font.REGULAR,
    fontSize: font.xNormal,
    color: colors.white,
  },
  choices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: space.xLarge },
  choice: { gap: space.small },
  choiceLabel: { color: colors.white },
});
