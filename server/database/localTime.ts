import { day as dayLength, minute } from './time';

/** What a calendar and a clock show somewhere: "YYYY-MM-DD", and the minutes since that day's midnight. */
interface LocalTime {
  day: string;
  minutes: number;
}

/** Making one takes as long as a hundred uses of it. */
const formats = new Map<string, Intl.DateTimeFormat>();

function formatIn(timeZone: string): Intl.DateTimeFormat {
  const format =
    formats.get(timeZone) ?? new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short', timeStyle: 'short' });
  formats.set(timeZone, format);
  return format;
}

export function isTimeZone(name: string): boolean {
  try {
    formatIn(name);
    return true;
  } catch (error) {
    if (error instanceof RangeError) return false;
    throw error;
  }
}

export function localTimeOf(moment: string | number, timeZone: string): LocalTime {
  const [day = '', hours, minutes] = formatIn(timeZone).format(new Date(moment)).split(/[ :]/);
  return { day, minutes: Number(hours) * 60 + Number(minutes) };
}

const asIfUtc = ({ day, minutes }: LocalTime) => Date.parse(day) + minutes * minute;

/** A time that the change to summer time skips becomes the one an hour later. */
export function momentOf(local: LocalTime, timeZone: string): string {
  const wanted = asIfUtc(local);
  const offsetAt = (moment: number) => asIfUtc(localTimeOf(moment, timeZone)) - moment;
  const before = wanted - offsetAt(wanted - dayLength);
  const after = wanted - offsetAt(wanted + dayLength);
  const fits = (moment: number) => moment + offsetAt(moment) === wanted;
  return new Date(before !== after && !fits(before) && fits(after) ? after : before).toISOString();
}

export const midnightOf = (day: string, timeZone: string) => momentOf({ day, minutes: 0 }, timeZone);

const dayOf = (moment: number) => new Date(moment).toISOString().slice(0, 10);

export const addDays = (day: string, days: number) => dayOf(Date.parse(day) + days * dayLength);

export const daysBetween = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / dayLength;

/** In a month that lacks the day, its last one. */
export function addMonths(day: string, months: number): string {
  const date = new Date(day);
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth() + months];
  return dayOf(Math.min(Date.UTC(year, month, date.getUTCDate()), Date.UTC(year, month + 1, 0)));
}

/** 0 is Monday. */
export const weekdayOf = (day: string) => (new Date(day).getUTCDay() + 6) % 7;

export const mondayOf = (day: string) => addDays(day, -weekdayOf(day));

/** Monday's first moment, in milliseconds. */
export function startOfThisWeek(timeZone: string): number {
  const { day } = localTimeOf(Date.now(), timeZone);
  return Date.parse(midnightOf(addDays(day, -weekdayOf(day)), timeZone));
}
