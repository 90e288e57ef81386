import dayjs from 'dayjs';
import type { DiaryPeriod } from '@/core/api';
import { addDays, addMonths, type DateInput, endOfMonth, endOfWeek, startOfMonth, startOfWeek } from '@/core/format';

/** The month of the date (in UTC) and both its neighbours, in whole weeks. */
export const loadablePeriodOf = (date: DateInput): DiaryPeriod => {
  const day = dayjs.utc(date).format('YYYY-MM-DD');
  return {
    fromInclusive: startOfWeek(startOfMonth(addMonths(day, -1))),
    toInclusive: endOfWeek(endOfMonth(addMonths(day, 1))),
  };
};

/** Reaches up to the loaded days, so that no hole is left; nothing when all wanted days are loaded. */
export const missingStretch = (wanted: DiaryPeriod, loaded: DiaryPeriod): DiaryPeriod | undefined => {
  if (wanted.fromInclusive < loaded.fromInclusive) {
    return { ...wanted, toInclusive: addDays(loaded.fromInclusive, -1) };
  }
  if (wanted.toInclusive > loaded.toInclusive) {
    return { ...wanted, fromInclusive: addDays(loaded.toInclusive, 1) };
  }
  return undefined;
};

export const joinPeriods = (a: DiaryPeriod, b: DiaryPeriod): DiaryPeriod => ({
  fromInclusive: (a.fromInclusive < b.fromInclusive ? a : b).fromInclusive,
  toInclusive: (a.toInclusive > b.toInclusive ? a : b).toInclusive,
});
