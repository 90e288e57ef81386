import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import '@/core/i18n/dates';

export type DateInput = ConfigType;

/** Hour and minute as form fields hold them: numbers or their decimal texts. */
export type TimeOfDay = { hour: number | string; minute: number | string };

export const isTimeOfDay = (value: DateInput | TimeOfDay): value is TimeOfDay =>
  typeof value === 'object' && value !== null && !dayjs.isDayjs(value) && 'hour' in value;

/** The day doesn't matter, but it must be one without a change of the clock. */
const getDateFromHoursAndMinutes = ({ hour, minute }: TimeOfDay) => new Date(2000, 1, 1, Number(hour), Number(minute));

/** What knows its zone keeps it: a UTC value stays one. */
export const readTime = (value: DateInput | TimeOfDay): Dayjs =>
  dayjs(isTimeOfDay(value) ? getDateFromHoursAndMinutes(value) : value);
