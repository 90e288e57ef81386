import dayjs, { type ConfigType, type Dayjs } from 'dayjs';

export type DateInput = ConfigType;

/** Hour and minute as form fields hold them: numbers or their decimal texts. */
export type TimeOfDay = { hour: number | string; minute: number | string };

const isTimeOfDay = (value: DateInput | TimeOfDay): value is TimeOfDay =>
  typeof value === 'object' && value !== null && !dayjs.isDayjs(value) && 'hour' in value;

/** What knows its zone keeps it: a UTC value stays one. A time of day is meant for today. */
export const readTime = (value: DateInput | TimeOfDay): Dayjs =>
  isTimeOfDay(value) ? dayjs().startOf('day').hour(Number(value.hour)).minute(Number(value.minute)) : dayjs(value);
