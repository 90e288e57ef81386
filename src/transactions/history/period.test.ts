import { boundsOf, Period, withPick } from './period';

const days = (first: string, last: string) => ({
  start: new Date(`${first}T00:00:00.000`).toISOString(),
  end: new Date(`${last}T23:59:59.999`).toISOString(),
});

it.each([
  [Period.TODAY, '2025-03-30', days('2025-03-30', '2025-03-30')],
  [Period.CURRENT_WEEK, '2025-03-30', days('2025-03-24', '2025-03-30')],
  [Period.CURRENT_MONTH, '2024-02-10', days('2024-02-01', '2024-02-29')],
  [Period.PREVIOUS_MONTH, '2025-01-15', days('2024-12-01', '2024-12-31')],
  [Period.PREVIOUS_MONTH, '2025-03-31', days('2025-02-01', '2025-02-28')],
])('bounds period %d on %s', (period, today, bounds) => {
  expect(boundsOf(period, {}, today)).toEqual(bounds);
});

it('takes whole picked days, ignores a pick that crosses the other, and tells an emptied bound from a missing one', () => {
  const march = (day: number) => new Date(2025, 2, day, 15);
  const ending = withPick({}, 'endDate', march(10));
  expect(boundsOf(Period.SELECTED, ending).start).toBeUndefined();

  const oneDay = withPick(ending, 'startDate', march(10));
  expect(boundsOf(Period.SELECTED, oneDay)).toEqual(days('2025-03-10', '2025-03-10'));
  expect(withPick(oneDay, 'startDate', march(11))).toBe(oneDay);
  expect(withPick(oneDay, 'endDate', march(9))).toBe(oneDay);
  expect(boundsOf(Period.SELECTED, withPick(oneDay, 'endDate', '')).end).toBe('');
});
