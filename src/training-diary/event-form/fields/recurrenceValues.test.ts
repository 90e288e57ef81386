import type { RecurrencyValues } from '@/components/recurrence';
import type { Recurrence } from '@/core/api';
import { RecurrencyType, TerminalPeriodType } from '@/core/calendarConstants';
import { toRecurrence, toRecurrencyValues, validateRecurrency } from './recurrenceValues';

const NOW = new Date('2026-03-10T09:20:00Z');
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const switchedOn = (changes: Partial<RecurrencyValues>) => ({ ...toRecurrencyValues(null), enabled: true, ...changes });
const until = (date: string) => ({ terminalPeriodType: TerminalPeriodType.UNTIL_DATE, untilDate: new Date(date) });

it.each<[Partial<RecurrencyValues>, string[]]>([
  [{ interval: '0' }, ['SMALL_INTERVAL']],
  [{ interval: '101' }, ['BIG_INTERVAL']],
  [{ interval: '' }, ['REQUIRED_FIELD']],
  [{ interval: '-' }, ['INVALID_NUMBER']],
  [{ interval: '2.5', reps: '365' }, []],
  [{ reps: '366' }, ['BIG_REPS']],
  [{ daysOfWeek: [], reps: '0' }, ['NO_DAY_OF_WEEK', 'SMALL_REPS']],
  [{ daysOfWeek: [], recurrenceType: RecurrencyType.monthly }, []],
  [{ enabled: false, interval: '0', daysOfWeek: [], reps: '0' }, ['SMALL_INTERVAL']],
  [until('2036-03-11T09:20:00Z'), ['UNTIL_DATE_TOO_BIG']],
  [{ ...until('2036-03-09T09:20:00Z'), reps: '' }, []],
  [until('2020-01-01T00:00:00Z'), []],
])('%j breaks %j', (changes, broken) => {
  const errors = Object.values(validateRecurrency(switchedOn(changes)));
  expect(errors.flatMap((key) => key?.split('.').at(-1) ?? [])).toEqual(broken);
});

it.each<Recurrence | null>([
  null,
  { recurrenceType: 'weekly', interval: 2, daysOfWeek: ['SUNDAY', 'MONDAY'], repeatCount: 5, untilDate: null },
  {
    recurrenceType: 'monthly',
    interval: 1,
    daysOfWeek: null,
    repeatCount: null,
    untilDate: '2026-06-01T09:30:00.000Z',
  },
])('gives %j back as it came', (recurrence) => {
  expect(toRecurrence(toRecurrencyValues(recurrence))).toEqual(recurrence);
});

it('ends a monthly series in a year, without weekdays and count', () => {
  const values = switchedOn({
    recurrenceType: RecurrencyType.monthly,
    terminalPeriodType: TerminalPeriodType.UNTIL_DATE,
  });
  expect(toRecurrence(values)).toMatchObject({
    daysOfWeek: null,
    repeatCount: null,
    untilDate: expect.stringMatching(/^2027-03-10T/),
  });
});
