import type { Span } from '../bookings/spans';
import { addDays, addMonths, daysBetween, midnightOf, mondayOf } from '../localTime';

type Period = 'week' | 'two_weeks' | 'month' | 'year';

/** Days as "YYYY-MM-DD"; `until` is the first that is not part of them. */
export interface Days {
  from: string;
  until: string;
}

export const daysFrom = (from: string, count: number): Days => ({ from, until: addDays(from, count) });

export const monthsFrom = (from: string, count: number): Days => ({ from, until: addMonths(from, count) });

/** The period that today lies in, or the one so many before it. */
export function daysOf(period: Period, today: string, periodsAgo = 0): Days {
  switch (period) {
    case 'week':
      return daysFrom(addDays(mondayOf(today), -7 * periodsAgo), 7);
    case 'two_weeks':
      return daysFrom(addDays(mondayOf(today), -7 - 14 * periodsAgo), 14);
    case 'month':
      return monthsFrom(addMonths(`${today.slice(0, 7)}-01`, -periodsAgo), 1);
    case 'year':
      return monthsFrom(addMonths(`${today.slice(0, 4)}-01-01`, -12 * periodsAgo), 12);
  }
}

/** Each from Monday to Sunday, today's first and the one that holds `firstDay` last. */
export function weeksBack(today: string, firstDay: string): string[][] {
  const monday = mondayOf(today);
  return Array.from({ length: daysBetween(mondayOf(firstDay), monday) / 7 + 1 }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => addDays(monday, day - 7 * week)),
  );
}

export const spanIn = ({ from, until }: Days, timeZone: string): Span => ({
  from: Date.parse(midnightOf(from, timeZone)),
  to: Date.parse(midnightOf(until, timeZone)),
});

export const startingIn = <Dated extends { from: number }>(items: Dated[], { from, to }: Span) =>
  items.filter((item) => from <= item.from && item.from < to);

export const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
