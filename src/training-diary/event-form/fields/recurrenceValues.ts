import dayjs from 'dayjs';
import { allDaysOfWeek, type RecurrencyErrors, type RecurrencyValues } from '@/components/recurrence';
import type { Recurrence } from '@/core/api';
import { RecurrencyType, TerminalPeriodType } from '@/core/calendarConstants';
import { mixed } from '@/core/forms';
import type { TextKey } from '@/core/i18n';

export const toRecurrencyValues = (recurrence: Recurrence | null): RecurrencyValues => ({
  enabled: recurrence !== null,
  recurrenceType: RecurrencyType[recurrence?.recurrenceType ?? 'weekly'] ?? RecurrencyType.weekly,
  interval: recurrence?.interval || 1,
  daysOfWeek: recurrence?.daysOfWeek ?? allDaysOfWeek,
  terminalPeriodType:
    recurrence && !recurrence.repeatCount ? TerminalPeriodType.UNTIL_DATE : TerminalPeriodType.SEVERAL_TIMES,
  reps: recurrence?.repeatCount || 1,
  untilDate: (recurrence?.untilDate ? dayjs(recurrence.untilDate) : dayjs().add(1, 'year')).toDate(),
});

const isWeekly = ({ recurrenceType }: RecurrencyValues) => recurrenceType === RecurrencyType.weekly;
const endsAfterCount = ({ terminalPeriodType }: RecurrencyValues) =>
  terminalPeriodType === TerminalPeriodType.SEVERAL_TIMES;

export const toRecurrence = (values: RecurrencyValues): Recurrence | null =>
  values.enabled
    ? {
        recurrenceType: isWeekly(values) ? 'weekly' : 'monthly',
        interval: values.interval,
        daysOfWeek: isWeekly(values) ? values.daysOfWeek : null,
        repeatCount: endsAfterCount(values) ? values.reps : null,
        untilDate: endsAfterCount(values) ? null : (values.untilDate?.toISOString() ?? null),
      }
    : null;

type Limits = { most: number; small: TextKey; big: TextKey };

const INTERVAL: Limits = {
  most: 100,
  small: 'TrainingDiary.RECURRENCE_ERRORS.SMALL_INTERVAL',
  big: 'TrainingDiary.RECURRENCE_ERRORS.BIG_INTERVAL',
};
const REPS: Limits = {
  most: 365,
  small: 'TrainingDiary.RECURRENCE_ERRORS.SMALL_REPS',
  big: 'TrainingDiary.RECURRENCE_ERRORS.BIG_REPS',
};

const checkCount = (typed: number | string, { most, small, big }: Limits): TextKey | undefined => {
  if (String(typed).trim() === '') return 'General.REQUIRED_FIELD';
  const count = Number(typed);
  if (Number.isNaN(count)) return 'General.INVALID_NUMBER';
  if (count < 1) return small;
  return count > most ? big : undefined;
};

const TOO_FAR: TextKey = 'TrainingDiary.RECURRENCE_ERRORS.UNTIL_DATE_TOO_BIG';
const withinTenYears = mixed().notLongerThanYearsCount(10, TOO_FAR);

const checkUntilDate = (date: Date | null): TextKey | undefined => {
  if (!date) return 'General.REQUIRED_FIELD';
  return withinTenYears.isValidSync(date) ? undefined : TOO_FAR;
};

export const validateRecurrency = (values: RecurrencyValues): RecurrencyErrors => {
  const interval = checkCount(values.interval, INTERVAL);
  if (!values.enabled) return { interval };
  const hasNoDay = isWeekly(values) && values.daysOfWeek.length === 0;
  return {
    interval,
    daysOfWeek: hasNoDay ? 'TrainingDiary.RECURRENCE_ERRORS.NO_DAY_OF_WEEK' : undefined,
    ...(endsAfterCount(values)
      ? { reps: checkCount(values.reps, REPS) }
      : { untilDate: checkUntilDate(values.untilDate) }),
  };
};
