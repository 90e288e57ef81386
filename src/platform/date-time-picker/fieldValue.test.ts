import { fromFieldValue, toFieldValue } from './fieldValue';

const before = new Date(2024, 0, 31, 14, 30, 15);

test.each([
  ['date', '2024-02-29', new Date(2024, 1, 29, 14, 30, 15)],
  ['time', '07:05', new Date(2024, 0, 31, 7, 5)],
] as const)('a %s field changes only its own half', (mode, text, date) => {
  expect(fromFieldValue(mode, text, before)).toEqual(date);
  expect(toFieldValue(mode, date)).toBe(text);
});

test('a field that is not filled in gives nothing', () => {
  expect(fromFieldValue('date', '', before)).toBeUndefined();
});
