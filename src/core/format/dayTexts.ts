import dayjs from 'dayjs';
import { i18n } from '@/core/i18n/locale';
import type { DateInput } from './readDate';

/** In Swedish the day stands before its month. */
const format = (date: DateInput, english: string, swedish: string) =>
  dayjs(date)
    .local()
    .format(i18n.locale === 'sv' ? swedish : english);

/** "Mar 05, 2024": of a day, or of the device's day of a moment. */
export const formatDayTitle = (date: DateInput): string => format(date, 'MMM DD, YYYY', 'D MMM YYYY');

/** "Mar 05" */
export const formatShortDay = (date: DateInput): string => format(date, 'MMM DD', 'D MMM');

/** "March 05" */
export const formatLongDay = (date: DateInput): string => format(date, 'MMMM DD', 'D MMMM');
