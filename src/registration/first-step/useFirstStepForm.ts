import { useFormik } from 'formik';
import { useMemo, useState } from 'react';
import type { Country } from '@/core/api';
import { getCountryNameBasedOnLocaleTraslation, type UserRole } from '@/core/settings';
import { useAppSelector } from '@/state/hooks';
import type { RegistrationParams } from '../registrationParams';
import { createInitialValues, type FirstStepValues, schema } from './firstStepForm';
import { useDeviceCountry } from './useDeviceCountry';

const NO_COUNTRIES: Country[] = [];

export const useFirstStepForm = (
  type: UserRole,
  params: RegistrationParams | undefined,
  onSubmit: (values: FirstStepValues) => void | Promise<void>,
) => {
  const countries = useAppSelector(({ shared }) => shared.countries) ?? NO_COUNTRIES;
  const namedCountries = useMemo(
    () => countries.map((country) => ({ ...country, name: getCountryNameBasedOnLocaleTraslation(country) })),
    [countries],
  );
  const [initialValues] = useState(() => createInitialValues(type, params));
  const form = useFormik<FirstStepValues>({ initialValues, validationSchema: schema, onSubmit });

  useDeviceCountry(countries, (found) =>
    form.setValues((values) => ({
      ...values,
      deviceCountry: found.originalName,
      // The answer may come after the person has picked another one.
      country: values.country === initialValues.country ? found : values.country,
    })),
  );

  return { ...form, countries: namedCountries };
};

export type FirstStepForm = ReturnType<typeof useFirstStepForm>;
