import type { Country } from '@/core/api';
import { getCountryNameBasedOnLocaleTraslation } from '@/core/settings';

/** In the order of the character codes, which puts Ä, Å and Ö after Z on every phone. */
export const supportedCountries = (countries: Country[], filter: string) =>
  countries
    .filter(({ stripeIsSupported }) => stripeIsSupported === true)
    .map((country) => ({ country, name: getCountryNameBasedOnLocaleTraslation(country) ?? '' }))
    .filter(({ name }) => name !== '' && name.toLocaleLowerCase().includes(filter.toLocaleLowerCase()))
    .sort((a, b) => Number(a.name > b.name) - Number(a.name < b.name));
