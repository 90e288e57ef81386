import { setTimeZone } from '@/core/format/setTimeZone.testing';
import { periodToDateRange } from './periods';

const now = '2026-03-31T08:00:00.000Z';

beforeEach(() => {
  setTimeZone('Europe/Stockholm');
  jest.useFakeTimers({ now: new Date(now) });
});
afterEach(() => jest.useRealTimers());

// The clocks were put forward two days ago.
test.each([
  ['LAST_WEEK', { from: '2026-03-24T09:00:00.000Z', to: now }],
  ['LAST_MONTH', { from: '2026-02-28T09:00:00.000Z', to: now }],
  ['LAST_SIX_MONTHS', { from: '2025-09-30T08:00:00.000Z', to: now }],
  ['COMING_WEEK', { from: now, to: '2026-04-07T08:00:00.000Z' }],
  ['COMING_MONTH', { from: now, to: '2026-04-30T08:00:00.000Z' }],
  ['COMING_SIX_MONTHS', { from: now, to: '2026-09-30T08:00:00.000Z' }],
  ['TOTAL', {}],
] as const)('%s keeps the time of day and stays within the month', (period, range) => {
  expect(periodToDateRange(period)).toEqual(range);
});
