import { useFormik } from 'formik';
import { useEffect, useMemo, useState } from 'react';
import type { Country } from '@/core/api';
import { logUnhandled } from '@/core/log';
import { getCountryNameBasedOnLocaleTraslation, type UserRole } from '@/core/settings';
import { getStore } from '@/state/getStore';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getCompetences, getCountries } from '@/state/session';
import type { RegistrationParams } from '../registrationParams';
import { createInitialValues, type FirstStepValues, schema } from './firstStepForm';
import { useDeviceCountry } from './useDeviceCountry';

const NO_COUNTRIES: Country[] = [];

/** The start loads them; where the server failed it then, nobody could choose a country or a skill. */
const useMissingLists = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const { countries, competences } = getStore().getState().shared;
    if (!countries) dispatch(getCountries()).catch(logUnhandled('Registration'));
    if (!competences) dispatch(getCompetences()).catch(logUnhandled('Registration'));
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
