import '@/core/i18n';
import { addDays, addMonths, isoWeekNumber, monthOf, weekOf, weeksBetween } from './days';
import { setTimeZone } from './setTimeZone.testing';

it.each(['America/Los_Angeles', 'Europe/Stockholm', 'Pacific/Auckland'])('reckons with the same days in %s', (zone) => {
  setTimeZone(zone);
  expect(weekOf('2024-03-31')).toEqual({ fromInclusive: '2024-03-25', toInclusive: '2024-03-31' });
  expect(weekOf('2024-12-30')).toEqual({ fromInclusive: '2024-12-30', toInclusive: '2025-01-05' });
  expect(monthOf('2024-02-10')).toEqual({ fromInclusive: '2024-02-01', toInclusive: '2024-02-29' });
  expect([addDays('2024-10-26', 2), addMonths('2024-01-31', 1), addMonths('2024-03-31', -13)]).toEqual([
    '2024-10-28',
    '2024-02-29',
    '2023-02-28',
  ]);
  expect([weeksBetween('2024-03-10', '2024-03-11'), weeksBetween('2024-04-07', '2024-03-04')]).toEqual([1, -4]);
});

it.each([
  ['2024-03-13', 11],
  ['2024-12-30', 1],
  ['2021-01-03', 53],
  ['2023-01-01', 52],
  ['2026-12-31', 53],
])('puts %s in week %d', (day, week) => expect(isoWeekNumber(day)).toBe(week));
