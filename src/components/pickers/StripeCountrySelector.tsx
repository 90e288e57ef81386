import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TOUCH_SIZE, text } from '@/components/design';
import type { Country } from '@/core/api';
import { t } from '@/core/i18n';
import { getCountryNameBasedOnLocaleTraslation } from '@/core/settings';

export type StripeCountrySelectorProps = {
  countries: Country[];
  selectedCountry?: Country | null;
  /** Chosen when the selector is first shown. */
  initialCountryCode?: string | null;
  setFieldValue: (name: string, value: Country) => unknown;
  disabled?: boolean;
};

export const StripeCountrySelector = ({
  countries,
  selectedCountry,
  initialCountryCode,
  setFieldValue,
  disabled = false,
}: StripeCountrySelectorProps) => {
  const navigation = useNavigation();
  const choose = (country: Country) => setFieldValue('country', country);

  const chooseInitial = useEffectEvent(() => {
    const country = initialCountryCode && countries.find(({ code }) => code === initialCountryCode);
    if (country) choose(country);
  });
  useEffect(() => chooseInitial(), []);

  return (
    <Touchable
      disabled={disabled}
      onPress={() => navigation.navigate('StripeCountriesList', { countries, onCountryChange: choose })}
      style={[styles.box, disabled && styles.disabled]}
    >
      <Text style={text.body}>
        {getCountryNameBasedOnLocaleTraslation(selectedCountry) ?? t('Stripe.SELECT_COUNTRY')}
      </Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  box: { minHeight: TOUCH_SIZE, maxHeight: 100, justifyContent: 'center' },
  disabled: { opacity: 0.5 },
});
