import type { DiaryCalendarData } from '@/core/api';
import { type DayKey, type DayPeriod, dateToYyyyMmDd, formatDayTitle, isInPeriod } from '@/core/format';
import type { DiaryEntry } from '../../diaryEntry';

export type EntriesByDay = ReadonlyMap<DayKey, DiaryEntry[]>;

/** A section of the list; `date` is its title. */
export type DayGroup = { date: string; data: DiaryEntry[] };

/** By the device's days. A day's analyses come before its events, which keep the server's order. */
export const groupByDay = (calendar: DiaryCalendarData | null): EntriesByDay => {
  const days = new Map<DayKey, DiaryEntry[]>();
  const add = (day: DayKey, entry: DiaryEntry) => days.set(day, [...(days.get(day) ?? []), entry]);
  for (const analyses of calendar?.analyses ?? []) add(analyses.date, analyses);
  for (const event of calendar?.events ?? []) add(dateToYyyyMmDd(event.start), event);
  return days;
};

/** Newest first. */
export const dayGroupsIn = (period: DayPeriod, entriesByDay: EntriesByDay): DayGroup[] =>
  [...entriesByDay]
    .filter(([day]) => isInPeriod(day, period))
    .sort(([a], [b]) => (a < b ? 1 : -1))
    .map(([day, data]) => ({ date: formatDayTitle(day), data }));
