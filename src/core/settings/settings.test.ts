import {
  currencySymbol,
  getTranslatedCountryByOriginalName,
  phoneRegExp,
  priceValidator,
  swedenCountryTranslations,
  userType,
  vatValidator,
} from '@/core/settings';

describe('the rules of price and VAT fields', () => {
  it.each([
    ['', true, true],
    [null, true, true],
    [undefined, true, true],
    ['25', true, true],
    ['0.5', true, true],
    ['0', false, true],
    ['-1', false, false],
    ['25.0', false, false],
    ['025', false, false],
    ['+25', false, false],
    [' 25', false, false],
    ['2,5', false, false],
    ['1e+21', false, false],
    ['.', false, false],
    ['Infinity', false, false],
  ])('%p as a price: %p, as a VAT: %p', (value, isPrice, isVat) => {
    expect(priceValidator.isValidSync(value)).toBe(isPrice);
    expect(vatValidator.isValidSync(value)).toBe(isVat);
  });

  it('tells the person in words, not by a key', () => {
    expect(() => priceValidator.validateSync('25.0')).toThrow('Invalid price');
  });
});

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
