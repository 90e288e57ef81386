/*
 * Sets up the form of the first registration step, with its starting values, its checks and the
 * countries to choose from. The phone's country is filled in once it is found.
 */
import { useMemo } from 'react';
import { useMissingLists } from '@/components/hooks/useMissingLists';
import { useForm } from '@/components/inputs/form';
import type { Country } from '@/core/api';
import { getCountryNameBasedOnLocaleTraslation, type UserRole } from '@/core/settings';
import { useAppSelector } from '@/state/hooks';
import type { RegistrationParams } from '../registrationParams';
import { createInitialValues, schema } from './firstStepForm';
import { useDeviceCountry } from './useDeviceCountry';

/**
 * One shared array: a new one at each render would run the memo and the country effect every time.
 */
const NO_COUNTRIES: Country[] = [];

export const useFirstStepForm = (type: UserRole, params: RegistrationParams | undefined) => {
  useMissingLists();
  const countries = useAppSelector(({ shared }) => shared.countries) ?? NO_COUNTRIES;
  const namedCountries = useMemo(
    () => countries.map((country) => ({ ...country, name: getCountryNameBasedOnLocaleTraslation(country) })),
    [countries],
  );
  const form = useForm(() => createInitialValues(type, params), schema);
  // The form gets the country as the store has it, without the translated name added above.
  useDeviceCountry(countries, (found) => form.fillIn({ deviceCountry: found.originalName, country: found }));
  return { form, countries: namedCountries };
};
