import { t } from '@/core/i18n/translate';
import { dateToYyyyMmDd } from './dates';
import { formatShortDay } from './dayTexts';
import type { DateInput } from './readDate';
import { upperFirstLetter } from './texts';

/** A calendar day as "YYYY-MM-DD"; as a text it sorts by day and knows no time zone. */
export type DayKey = string;

export type DayPeriod = { fromInclusive: DayKey; toInclusive: DayKey };

const DAY_MILLISECONDS = 86_400_000;

// Reckoned in UTC, where no change of the clock makes a day longer or shorter.
const timeOf = (day: DayKey) => Date.parse(day);
const dayAt = (time: number): DayKey => new Date(time).toISOString().slice(0, 10);

export const getToday = (): DayKey => dateToYyyyMmDd(new Date());

export const isToday = (date: DateInput) => dateToYyyyMmDd(date) === getToday();

export const addDays = (day: DayKey, count: number): DayKey => dayAt(timeOf(day) + count * DAY_MILLISECONDS);

export const addWeeks = (day: DayKey, count: number): DayKey => addDays(day, count * 7);

/** The same day of another month, or the last one of a month too short for it. */
export const addMonths = (day: DayKey, count: number): DayKey => {
  const [year = 0, month = 0, date = 0] = day.split('-').map(Number);
  const lastDate = new Date(Date.UTC(year, month + count, 0)).getUTCDate();
  return dayAt(Date.UTC(year, month - 1 + count, Math.min(date, lastDate)));
};

/** Weeks run from Monday to Sunday. */
export const startOfWeek = (day: DayKey): DayKey => addDays(day, -((new Date(timeOf(day)).getUTCDay() + 6) % 7));

export const endOfWeek = (day: DayKey): DayKey => addDays(startOfWeek(day), 6);

export const startOfMonth = (day: DayKey): DayKey => `${day.slice(0, 7)}-01`;

export const endOfMonth = (day: DayKey): DayKey => addDays(addMonths(startOfMonth(day), 1), -1);

export const weekOf = (day: DayKey): DayPeriod => ({ fromInclusive: startOfWeek(day), toInclusive: endOfWeek(day) });

export const monthOf = (day: DayKey): DayPeriod => ({ fromInclusive: startOfMonth(day), toInclusive: endOfMonth(day) });

export const isSameMonth = (day: DayKey, other: DayKey) => day.slice(0, 7) === other.slice(0, 7);

export const isInPeriod = (day: DayKey, { fromInclusive, toInclusive }: DayPeriod) =>
  day >= fromInclusive && day <= toInclusive;

export const covers = (loaded: DayPeriod | null | undefined, { fromInclusive, toInclusive }: DayPeriod) =>
  !!loaded && isInPeriod(fromInclusive, loaded) && isInPeriod(toInclusive, loaded);

/** So many weeks after the week of `from` lies the week of `to`; negative for an earlier one. */
export const weeksBetween = (from: DayKey, to: DayKey): number =>
  (timeOf(startOfWeek(to)) - timeOf(startOfWeek(from))) / (7 * DAY_MILLISECONDS);

/** A week belongs to the year of its Thursday, and the first one holds the 4th of January. */
export const isoWeekNumber = (day: DayKey): number =>
  weeksBetween(`${addDays(startOfWeek(day), 3).slice(0, 4)}-01-04`, day) + 1;

export const formatAsTodayOrDate = (date: DateInput): string =>
  isToday(date) ? t('Calendar.TODAY') : upperFirstLetter(formatShortDay(date));
