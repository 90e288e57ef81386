import dayjs from 'dayjs';
import type { DateInput, TimeOfDay } from '@/core/format';

export type DateTimePickerType = 'date' | 'time';

/** What a field holds: nothing is null or the empty text. */
export type DateValue = DateInput | TimeOfDay;

export const isTimeOfDay = (value: DateValue): value is TimeOfDay =>
  typeof value === 'object' && value !== null && 'hour' in value && 'minute' in value && !dayjs.isDayjs(value);

export const clampDate = (date: Date, minDate?: DateInput, maxDate?: DateInput): Date => {
  const raised = minDate && dayjs(date).isBefore(minDate) ? dayjs(minDate).toDate() : date;
  return maxDate && dayjs(raised).isAfter(maxDate) ? dayjs(maxDate).toDate() : raised;
};

/** The day doesn't matter, but it must be one without a change of the clock. */
const getDateFromHoursAndMinutes = ({ hour, minute }: TimeOfDay) => new Date(2000, 1, 1, Number(hour), Number(minute));

/** What the picker starts from. */
export const toPickerDate = (value: DateValue): Date | undefined => {
  if (!value) return undefined;
  return isTimeOfDay(value) ? getDateFromHoursAndMinutes(value) : dayjs(value).toDate();
};
