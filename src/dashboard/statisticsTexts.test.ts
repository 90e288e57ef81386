import { setTimeZone } from '@/core/format/setTimeZone.testing';
import { formatDate, formatDateIncome, formatTime, month, weekDays } from './statisticsTexts';

it.each([
  [undefined, '0h 0min'],
  [90, '1h 30min'],
  [59.9, '0h 59min'],
  [1500, '25h 0min'],
  [-90, '-1h 30min'],
  [-30, '0h 30min'],
])('writes %p minutes as %p', (minutes, text) => {
  expect(formatTime(minutes)).toBe(text);
});

it.each([
  ['2024-03-05', '05 Mar'],
  ['2024-03-05T00:00:00Z', '05 Mar'],
  ['2024-02-31', '2024-02-31'],
  [7, 7],
  ['', ''],
])('writes the day %p as %p, also west of Greenwich', (value, text) => {
  setTimeZone('America/Los_Angeles');
  expect(formatDate(value)).toBe(text);
});

it('labels a week from Monday only when its data begins there', () => {
  setTimeZone('America/Los_Angeles');
  const labels = (date: string) => [0, 6].map((position) => weekDays([[{ date }]], position, 'date'));
  expect(labels('2024-03-04')).toEqual(['Mon.', 'Sun.']);
  expect(labels('2024-03-05')).toEqual(['Sun.', 'Sat.']);
  expect(weekDays(undefined, 0, 'date')).toBe('Sun.');
});

it('names the months of a year', () => {
  expect([month(0, 0), month(1, 5), month(3, 0)]).toEqual(['January', 'November', '']);
  expect(formatDateIncome(12, 'year')).toBe('December');
});
