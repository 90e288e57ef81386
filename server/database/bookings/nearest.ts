/*
 * Picks a trainer's next accepted lesson and next free time from a freshly built schedule, giving
 * null where there is none.
 */
import type { Database } from '../database';
import { localTimeOf } from '../localTime';
import { Schedule } from './schedule';
import { isoOf, type Span } from './spans';

/** The trainer's next lesson and next free time. */
export function nearestOf(database: Database, trainerId: string, timeZone: string) {
  const schedule = new Schedule(database, trainerId);
  const told = (span: Span | undefined) =>
    span ? { date: localTimeOf(span.from, timeZone).day, startTime: isoOf(span.from), endTime: isoOf(span.to) } : null;
  // Compares the end, so a lesson that is still running counts as next. A lesson with no accepted
  // booking is passed over.
  const next = schedule.lessons.find(
    ({ to, bookings }) => to > Date.now() && bookings.some(({ status }) => status === 'accepted'),
  );
  return { nextBooking: told(next), nextFreeSlot: told(schedule.freeAhead()[0]) };
}
