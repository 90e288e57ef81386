import dayjs, { type Dayjs } from 'dayjs';
import type { DiaryPeriod } from '@/core/api';
import type { DateInput } from '@/core/format';

const asText = (day: Dayjs) => day.format('YYYY-MM-DD');

/** The month of the date and both its neighbours, in whole weeks. */
export const loadablePeriodOf = (date: DateInput): DiaryPeriod => {
  const month = dayjs.utc(date).startOf('month');
  return {
    fromInclusive: asText(month.subtract(1, 'month').startOf('week')),
    toInclusive: asText(month.add(1, 'month').endOf('month').endOf('week')),
  };
};

/** Reaches up to the loaded days, so that no hole is left; nothing when all wanted days are loaded. */
export const missingStretch = (wanted: DiaryPeriod, loaded: DiaryPeriod): DiaryPeriod | undefined => {
  if (wanted.fromInclusive < loaded.fromInclusive) {
    return { ...wanted, toInclusive: asText(dayjs.utc(loaded.fromInclusive).subtract(1, 'day')) };
  }
  if (wanted.toInclusive > loaded.toInclusive) {
    return { ...wanted, fromInclusive: asText(dayjs.utc(loaded.toInclusive).add(1, 'day')) };
  }
  return undefined;
};

export const joinPeriods = (a: DiaryPeriod, b: DiaryPeriod): DiaryPeriod => ({
  fromInclusive: (a.fromInclusive < b.fromInclusive ? a : b).fromInclusive,
  toInclusive: (a.toInclusive > b.toInclusive ? a : b).toInclusive,
});
