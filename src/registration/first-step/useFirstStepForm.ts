import { useEffect, useMemo } from 'react';
import { useForm } from '@/components/inputs/form';
import type { Country } from '@/core/api';
import { logUnhandled } from '@/core/log';
import { getCountryNameBasedOnLocaleTraslation, type UserRole } from '@/core/settings';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { loadMissingLists } from '@/state/session';
import type { RegistrationParams } from '../registrationParams';
import { createInitialValues, schema } from './firstStepForm';
import { useDeviceCountry } from './useDeviceCountry';

const NO_COUNTRIES: Country[] = [];

const useMissingLists = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(loadMissingLists()).catch(logUnhandled('Registration'));
  }, [dispatch]);
};

export const useFirstStepForm = (type: UserRole, params: RegistrationParams | undefined) => {
  useMissingLists();
  const countries = useAppSelector(({ shared }) => shared.countries) ?? NO_COUNTRIES;
  const namedCountries = useMemo(
    () => countries.map((country) => ({ ...country, name: getCountryNameBasedOnLocaleTraslation(country) })),
    [countries],
  );
  const form = useForm(() => createInitialValues(type, params), schema);
  useDeviceCountry(countries, (found) => form.fillIn({ deviceCountry: found.originalName, country: found }));
  return { form, countries: namedCountries };
};
