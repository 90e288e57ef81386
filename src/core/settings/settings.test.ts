import {
  currencySymbol,
  getTranslatedCountryByOriginalName,
  phoneRegExp,
  swedenCountryTranslations,
  userType,
} from '@/core/settings';

it.each([
  ['+46 70-123 45 67', true],
  ['(08) 123 456', true],
  ['7', true],
  ['+', false],
  ['', false],
  ['070 call me', false],
  ['070\n', true],
])('phone number %p: %p', (text, isPhone) => {
  expect(phoneRegExp.test(text)).toBe(isPhone);
});

it('names a country in the chosen language and gives nothing for one it does not know', () => {
  const countries = [
    { originalName: 'Norway', englishName: 'Norway', swedishName: 'Norge' },
    swedenCountryTranslations,
  ];
  expect(getTranslatedCountryByOriginalName(countries, 'Norway')).toBe('Norway');
  expect(getTranslatedCountryByOriginalName(countries, 'norway')).toBeUndefined();
  expect(getTranslatedCountryByOriginalName(undefined, 'Norway')).toBeUndefined();
});

it('knows the role of a loaded profile only', () => {
  expect(userType({ data: { type: 'Trainer' } })).toBe('Trainer');
  expect(userType({ data: null })).toBeUndefined();
  expect(() => userType({ data: { type: 'Admin' } })).toThrow("Can't recognise trainer type!");
});

it('falls back to SEK for a currency without a symbol', () => {
  expect([currencySymbol('DKK'), currencySymbol('CHF'), currencySymbol()]).toEqual(['Kr.', 'SEK', 'SEK']);
});
