import { useState } from 'react';
import { FlatList, StyleSheet, Text } from 'react-native';
import { answerAndClose } from '@/components/answerAndClose';
import { Touchable } from '@/components/buttons';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { SearchHeader } from '@/components/header';
import { SyncSafeAreaView } from '@/components/layout';
import type { Country } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { supportedCountries } from './supportedCountries';

export default function StripeCountriesList({ navigation, route }: ScreenProps<'StripeCountriesList'>) {
  const { countries, onCountryChange } = route.params;
  const [filter, setFilter] = useState('');
  const choose = (country: Country) => answerAndClose(navigation, () => onCountryChange(country));
  return (
    <SyncSafeAreaView edges={['bottom']} style={styles.screen}>
      <SearchHeader
        navigation={navigation}
        title={t('Stripe.SELECT_COUNTRY')}
        backText={t('General.END')}
        onSearch={setFilter}
        onClean={() => setFilter('')}
      />
      <FlatList
        data={supportedCountries(countries, filter)}
        keyExtractor={({ country }) => country.code}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        initialNumToRender={18}
        renderItem={({ item: { country, name } }) => (
          <Touchable onPress={() => choose(country)} style={styles.row}>
            <Text style={text.body}>{name}</Text>
          </Touchable>
        )}
      />
    </SyncSafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  row: {
    minHeight: TOUCH_SIZE,
    justifyContent: 'center',
    marginHorizontal: space.large,
    borderBottomWidth: 1,
    borderBottomColor: colors.tovanikGreen,
  },
});
