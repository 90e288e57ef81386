import dayjs, { type Dayjs } from 'dayjs';
import { t } from '@/core/i18n/translate';
import { formatLongDay } from './dayTexts';
import { type DateInput, readTime, type TimeOfDay } from './readDate';
import { upperFirstLetter } from './texts';
import { TIME_FORMAT_OBJECT } from './timeFormat';
import { unbroken } from './unbroken';

// The server keeps a date and a time in UTC side by side; screens show and take local ones.
const DAY = 'YYYY-MM-DD';

const padded = (value: number, digits: number) => String(value).padStart(digits, '0');

/** The device's day. Runs for each event of a diary, and the library's `format` takes many times as long. */
export const dateToYyyyMmDd = (date: DateInput): string => {
  const local = dayjs(date).toDate();
  if (Number.isNaN(local.getTime())) return String(local);
  return `${padded(local.getFullYear(), 4)}-${padded(local.getMonth() + 1, 2)}-${padded(local.getDate(), 2)}`;
};

/** For a day that the server keeps as a moment: at this one it is that day everywhere from Hawaii to New Zealand. */
export const momentOfDay = (day: Date): Date => new Date(`${dateToYyyyMmDd(day)}T10:00:00Z`);

/** Midnight UTC of the day, or local midnight where midnight UTC still belongs to the day before. */
export const yyyyMmDdToDate = (text: string): Date => {
  const midnightUtc = new Date(`${text}T00:00:00Z`);
  return midnightUtc.getTimezoneOffset() > 0 ? dayjs(text).toDate() : midnightUtc;
};

export const getDateTime = (date: DateInput, time: string): Dayjs => dayjs(`${dateToYyyyMmDd(date)} ${time}`);

export const getUtcDateTime = (date: DateInput, time: string): string =>
  getDateTime(date, time).utc().format('YYYY-MM-DDTHH:mm:ss[Z]');

export const getUtcTimeBackEndForrmated = (date?: DateInput, time?: string | null): string | undefined =>
  date && time ? getDateTime(date, time).utc().format(TIME_FORMAT_OBJECT.MOMENT_BACK_END) : undefined;

/** A text is the server's and names the day in UTC: the device's day of that moment may be the next or the last. */
const utcDayOf = (date: DateInput) => (typeof date === 'string' ? dayjs.utc(date).format(DAY) : dateToYyyyMmDd(date));

const fromUtcTime = (date: DateInput, utcTime: string) => dayjs.utc(`${utcDayOf(date)} ${utcTime}`).local();

export const getLocalTime = (date: DateInput, utcTime?: string | null): Dayjs | undefined =>
  utcTime ? fromUtcTime(date, utcTime) : undefined;

export const getLocalDateFromUtcDateAndTime = (date: DateInput, utcTime: string): string =>
  fromUtcTime(date, utcTime).format(DAY);

export const getTimeFromStartAndDuration = (start: DateInput, minutes: number): Dayjs =>
  dayjs(start).add(minutes, 'minute');

export const formatTimeMoment = (date: DateInput | TimeOfDay): string =>
  readTime(date).format(TIME_FORMAT_OBJECT.MOMENT_FORMAT);

/** "10:00 - 10:45", never in two lines. */
export const formatTimes = (from: DateInput, to: DateInput): string =>
  unbroken(`${formatTimeMoment(from)} - ${formatTimeMoment(to)}`);

/** "March 14, from 10:00 - 10:45", in the device's zone. */
export const formatTimeSpan = (start: DateInput, end: DateInput): string => {
  const [from, to] = [dayjs(start).local(), dayjs(end).local()];
  const day = upperFirstLetter(formatLongDay(from));
  return `${day}, ${t('Calendar.FROM_LABEL')} ${formatTimes(from, to)}`;
};

export const formatLessonTime = (start: DateInput, minutes: number): string =>
  formatTimeSpan(start, getTimeFromStartAndDuration(start, minutes));

export const formatTimeMomentForBackend = (date: DateInput | TimeOfDay): string =>
  readTime(date).format(TIME_FORMAT_OBJECT.MOMENT_BACK_END);

export const getDayOfWeekThreeChars = (date: DateInput): string => dayjs(date).format('ddd');

export const fromNow = (date: DateInput): string => dayjs(date).fromNow();

export const formatDurationSecondsToHhMmSs = (seconds: number): string => dayjs.utc(seconds * 1000).format('HH:mm:ss');
