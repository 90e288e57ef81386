import dayjs from 'dayjs';
import { type DateInput, readTime, type TimeOfDay } from '@/core/format';

export type DateTimePickerType = 'date' | 'time';

/** What a field holds: nothing is null or the empty text. */
export type DateValue = DateInput | TimeOfDay;

export const clampDate = (date: Date, minDate?: DateInput, maxDate?: DateInput): Date => {
  const raised = minDate && dayjs(date).isBefore(minDate) ? dayjs(minDate).toDate() : date;
  return maxDate && dayjs(raised).isAfter(maxDate) ? dayjs(maxDate).toDate() : raised;
};

/** What the picker starts from. */
export const toPickerDate = (value: DateValue): Date | undefined => (value ? readTime(value).toDate() : undefined);
