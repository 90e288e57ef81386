import { useFormik } from 'formik';
import { useEffect, useMemo, useState } from 'react';
import type { Country } from '@/core/api';
import { logUnhandled } from '@/core/log';
import { getCountryNameBasedOnLocaleTraslation, type UserRole } from '@/core/settings';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { loadMissingLists } from '@/state/session';
import type { RegistrationParams } from '../registrationParams';
import { createInitialValues, type FirstStepValues, schema } from './firstStepForm';
import { useDeviceCountry } from './useDeviceCountry';

const NO_COUNTRIES: Country[] = [];

const useMissingLists = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(loadMissingLists()).catch(logUnhandled('Registration'));
  }, [dispatch]);
};

export const useFirstStepForm = (
  type: UserRole,
  params: RegistrationParams | undefined,
  onSubmit: (values: FirstStepValues) => void | Promise<void>,
) => {
  useMissingLists();
  const countries = useAppSelector(({ shared }) => shared.countries) ?? NO_COUNTRIES;
  const namedCountries = useMemo(
    () => countries.map((country) => ({ ...country, name: getCountryNameBasedOnLocaleTraslation(country) })),
    [countries],
  );
  const [initialValues] = useState(() => createInitialValues(type, params));
  const form = useFormik<FirstStepValues>({ initialValues, validationSchema: schema, onSubmit });

  useDeviceCountry(countries, (found) => {
    form.setFieldValue('deviceCountry', found.originalName, false);
    // The answer may come after the person has picked another one.
    form.setFieldValue('country', (country: FirstStepValues['country']) =>
      country === initialValues.country ? found : country,
    );
  });

  return { ...form, countries: namedCountries };
};

export type FirstStepForm = ReturnType<typeof useFirstStepForm>;
