import { randomUUID } from 'node:crypto';
import { refuse } from '../../http/refusal';
import type { Database } from '../database';
import { addDays, daysBetween, localTimeOf, momentOf } from '../localTime';
import { daysAfter, type RepeatRule } from '../repeatedDays';
import { dayOf } from './events';
import { type HorseEvent, type Recurrence, weekdays } from './records';

/** Every day of ten years. */
const mostEvents = 3660;

const ruleOf = ({ recurrenceType, interval, daysOfWeek }: Recurrence): RepeatRule => ({
  unit: recurrenceType === 'monthly' ? 'month' : 'week',
  interval,
  weekdays: weekdays.flatMap((name, index) => (daysOfWeek?.includes(name) ? [index] : [])),
});

/**
 * The events that follow the first one of a series, each at the same time on the clock, in summer as in winter. The
 * first one stands on the day that was asked for, whatever its weekday.
 */
export function repetitionsOf(first: HorseEvent, timeZone: string): HorseEvent[] {
  const { recurrence } = first;
  if (!recurrence) return [];
  const { day: firstDay, minutes } = localTimeOf(first.start, timeZone);
  const lastDay = recurrence.untilDate && localTimeOf(recurrence.untilDate, timeZone).day;
  const events: HorseEvent[] = [];
  for (const day of daysAfter(firstDay, ruleOf(recurrence))) {
    if (lastDay ? day > lastDay : events.length + 1 === recurrence.repeatCount) break;
    if (events.length === mostEvents || !/^\d{4}-/.test(day)) throw refuse(400, 'INVALID_RECURRENCE');
    events.push({ ...first, id: randomUUID(), start: momentOf({ day, minutes }, timeZone) });
  }
  return events;
}

/** The event alone when it doesn't repeat. */
export function seriesFrom(event: HorseEvent, timeZone: string): HorseEvent[] {
  const first = { ...event, seriesId: event.recurrence ? randomUUID() : undefined };
  return [first, ...repetitionsOf(first, timeZone)];
}

export const laterInSeries = (database: Database, { seriesId, start }: HorseEvent) =>
  seriesId ? database.records.horseEvents.filter((other) => other.seriesId === seriesId && other.start > start) : [];

/** Gives what changes in each event of a series when one of them moves: by as many days, to the same time of day. */
export function movedLike(from: HorseEvent, to: string, timeZone: string) {
  const { day, minutes } = localTimeOf(to, timeZone);
  const days = daysBetween(dayOf(from, timeZone), day);
  const weekdayBefore = (index: number) => weekdays.at((index - days) % 7);
  return ({ recurrence, ...event }: HorseEvent): Pick<HorseEvent, 'start' | 'recurrence'> => ({
    start: momentOf({ day: addDays(dayOf(event, timeZone), days), minutes }, timeZone),
    recurrence: recurrence?.daysOfWeek
      ? {
          ...recurrence,
          daysOfWeek: weekdays.filter((_, index) =>
            recurrence.daysOfWeek?.some((name) => name === weekdayBefore(index)),
          ),
        }
      : recurrence,
  });
}
