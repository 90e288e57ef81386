import { i18n } from '@/core/i18n/locale';

/** `originalName` is the key by which the server's records name a country. */
export type CountryNames = { originalName: string; englishName: string; swedishName: string };

export const swedenCountryTranslations: CountryNames = {
  originalName: 'Sweden',
  englishName: 'Sweden',
  swedishName: 'Sverige',
};

export const getCountryNameBasedOnLocaleTraslation = (country?: CountryNames | null): string | undefined =>
  i18n.locale === 'sv' ? country?.swedishName : country?.englishName;

export const getCountryWithTranslationsByOriginalName = <Country extends CountryNames>(
  countries: readonly Country[] | null | undefined,
  originalName: string | null | undefined,
): Country | undefined => countries?.find((country) => country.originalName === originalName);

export const getTranslatedCountryByOriginalName = (
  countries: readonly CountryNames[] | null | undefined,
  originalName: string | null | undefined,
): string | undefined =>
  getCountryNameBasedOnLocaleTraslation(getCountryWithTranslationsByOriginalName(countries, originalName));
