import { strftime } from './strftime';

it.each([
  ['en', 'May 05', 'May 05 (Tue)'],
  ['sv', 'Maj 05', 'Maj 05 (Tue)'],
] as const)('formats dates in %s', (locale, long, short) => {
  jest.replaceProperty(jest.requireActual<typeof import('./locale')>('./locale').i18n, 'locale', locale);
  const date = new Date(2026, 4, 5, 13, 5);
  expect(strftime(date, '%B %d')).toBe(long);
  expect(strftime(date, '%b %d (%a)')).toBe(short);
  expect(strftime(date, '%I:%M %p')).toBe('01:05 PM');
});
