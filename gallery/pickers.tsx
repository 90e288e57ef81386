import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BaseSearchableListScreen,
  CurrencyPicker,
  HorsePicker,
  LanguagesCard,
  LanguagesSelect,
  Picker,
  ProfileLanguages,
  StripeCountrySelector,
  TrainingDurationsSelect,
} from '@/components';
import Languages from '@/components/pickers/Languages';
import TrainingDurationsList from '@/components/pickers/TrainingDurationsList';
import SearchScreen from '@/components/searchable-list/SearchScreen';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

const noop = () => undefined;

const navigation = { isFocused: () => true, goBack: noop };

const horses = [
  { id: 'a', name: 'Blixten', isFavourite: false },
  { id: 'b', name: 'Lady Evelina av Solbacken', isFavourite: true },
];

const reminders = ['1 hour', '2 hours', '1 day', '2 days', '1 week', '2 weeks'].map((name, index) => ({
  id: String(index),
  name,
}));

const country = (originalName: string, swedishName = originalName) => ({
  originalName,
  englishName: originalName,
  swedishName,
  code: originalName,
  stripeIsSupported: true,
});

const countries = [
  country('Sweden', 'Sverige'),
  country('Denmark', 'Danmark'),
  country('Åland'),
  country('Norway', 'Norge'),
  country('Saint Helena, Ascension and Tristan da Cunha', 'Sankta Helena, Ascension och Tristan da Cunha'),
];

const Fields = () => {
  const [reminder, setReminder] = useState<(typeof reminders)[number] | null>(null);
  const [horse, setHorse] = useState<string>();
  const [currency, setCurrency] = useState('SEK');
  return (
    <View style={styles.column}>
      <Picker value={reminder} items={reminders} placeholder="Reminder" onValueChange={setReminder} canDelete />
      <Picker value={reminders[1]} items={reminders} onValueChange={setReminder} canDelete disabled />
      <HorsePicker horses={horses} selectedHorseId={horse} onHorseChange={setHorse} />
      <HorsePicker loading onHorseChange={noop} />
      <CurrencyPicker currency={currency} onChange={setCurrency} />
    </View>
  );
};

const Stack = createNativeStackNavigator();

const Rows = () => (
  <View style={styles.rows}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Rows">
          {() => (
            <View>
              <LanguagesSelect languages={[3, 13]} onChange={noop} />
              <TrainingDurationsSelect onChange={noop} />
              <StripeCountrySelector countries={countries} onChange={noop} />
            </View>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </View>
);

export const pieces = {
  fields: Fields,
  rows: Rows,
  flags: () => (
    <View style={styles.column}>
      <LanguagesCard languages={[13, 3, 1, 9, 12, 7, 15]} />
      <LanguagesCard languages={[13, 3]} />
      <View style={styles.profile}>
        <ProfileLanguages languages={[13, 3, 1]} />
      </View>
    </View>
  ),
  languages: () => (
    <View style={styles.screen}>
      <Languages navigation={navigation} route={{ params: { languages: [3, 13], onLanguagesChange: noop } }} />
    </View>
  ),
  durations: () => (
    <View style={styles.screen}>
      <TrainingDurationsList
        navigation={navigation}
        route={{ params: { trainingDurations: [45], onTrainingDurationsChange: noop } }}
      />
    </View>
  ),
  search: () => (
    <View style={styles.screen}>
      <SearchScreen navigation={navigation} route={{ params: { searchList: countries } }} />
    </View>
  ),
  sections: () => (
    <View style={styles.screen}>
      <BaseSearchableListScreen
        navigation={navigation}
        route={{ params: { selectedItemId: 2, onItemSelect: noop } }}
        analyticsPrefix="gallery"
        headerTitle={t('TrainingDiary.SELECT_TRAINING_TYPE')}
        emptyListTitle={t('TrainingDiary.NO_TRAINING_TYPES_FOUND')}
        items={trainingTypes}
        getListSections={getListSections}
        showItemsIcons
        showMoreLessEnabled
      />
    </View>
  ),
};

const trainingTypes = [
  'Dressage',
  'Show jumping',
  'Cavaletti and poles for suppleness',
  'Hacking',
  'Lunging',
  'Eventing',
  'Working equitation',
  'Driving',
  'Icelandic horse riding',
  'Vaulting',
].map((name, index) => ({ id: index + 1, name }));

const getListSections = (entries: readonly (typeof trainingTypes)[number][]) =>
  entries.length > 0 ? [{ categoryTitle: 'Riding', data: entries, showMoreLessEnabled: true }] : [];

const styles = StyleSheet.create({
  column: { gap: 16 },
  rows: { height: 180 },
  profile: { height: 120, borderRadius: 8, backgroundColor: colors.deepGreen },
  screen: { height: 700, marginHorizontal: -16 },
});
