import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { Country } from '@/core/api';
import { t } from '@/core/i18n';
import { getCountryNameBasedOnLocaleTraslation } from '@/core/settings';
import { SelectionRow } from './SelectionRow';

type Props = {
  countries: Country[];
  selectedCountry?: Country | null;
  /** Chosen when the selector is first shown. */
  initialCountryCode?: string | null;
  onChange(country: Country): void;
  disabled?: boolean;
};

export const StripeCountrySelector = ({
  countries,
  selectedCountry,
  initialCountryCode,
  onChange,
  disabled = false,
}: Props) => {
  const navigation = useNavigation();

  const chooseInitial = useEffectEvent(() => {
    const country = initialCountryCode && countries.find(({ code }) => code === initialCountryCode);
    if (country) onChange(country);
  });
  useEffect(() => chooseInitial(), []);

  return (
    <SelectionRow
      label={getCountryNameBasedOnLocaleTraslation(selectedCountry) ?? t('Stripe.SELECT_COUNTRY')}
      disabled={disabled}
      onPress={() => navigation.navigate('StripeCountriesList', { countries, onCountryChange: onChange })}
      style={styles.box}
    />
  );
};

const styles = StyleSheet.create({ box: { maxHeight: 100 } });
