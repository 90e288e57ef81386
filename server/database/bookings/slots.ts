import { randomUUID } from 'node:crypto';
import { refuse } from '../../http/refusal';
import type { Database } from '../database';
import { daysBetween, localTimeOf, momentOf, weekdayOf } from '../localTime';
import { daysAfter } from '../repeatedDays';
import type { Repetition, TimeSlot } from './records';
import { isoOf, overlap, type Span, spanOf, without, workingSpans } from './spans';

/** Every day of two years. */
const mostOccurrences = 731;

export const dayOfSlot = ({ start, timeZone }: TimeSlot) => localTimeOf(start, timeZone).day;

/** The slot, and those that follow it in its series. */
export const thisAndLater = (database: Database, slot: TimeSlot): TimeSlot[] =>
  database.records.timeSlots
    .filter(
      (other) => other === slot || (slot.series && other.series?.id === slot.series.id && other.start > slot.start),
    )
    .sort((one, other) => one.start.localeCompare(other.start));

/** The first day counts only when it is one of the chosen weekdays, or when no other would be left. */
export function daysOfSeries(firstDay: string, repetition: Repetition, times: number): string[] {
  const { unit, weekdays, lastDay } = repetition;
  const days = unit === 'month' || weekdays.includes(weekdayOf(firstDay)) ? [firstDay] : [];
  for (const day of daysAfter(firstDay, repetition)) {
    if (lastDay ? day > lastDay : days.length >= times) break;
    if (days.length === mostOccurrences || !/^\d{4}-/.test(day)) throw refuse(400, 'INVALID_RECURRENCE');
    days.push(day);
  }
  return days.length > 0 ? days : [firstDay];
}

/** The same times on the trainer's clock, in summer as in winter. */
export function movedToDay(slot: TimeSlot, day: string): TimeSlot {
  const ownDay = dayOfSlot(slot);
  if (day === ownDay) return slot;
  const move = (moment: string) => {
    const local = localTimeOf(moment, slot.timeZone);
    return momentOf({ day, minutes: daysBetween(ownDay, local.day) * 24 * 60 + local.minutes }, slot.timeZone);
  };
  const moved = ({ start, end }: { start: string; end: string }) => ({ start: move(start), end: move(end) });
  return { ...slot, ...moved(slot), pause: slot.pause && moved(slot.pause) };
}

/** What is left of a slot before and after a lesson. The first piece keeps the id. */
function cutAround(slot: TimeSlot, lesson: Span): TimeSlot[] {
  return without(spanOf(slot), [lesson])
    .flatMap(({ from, to }) => {
      const [first, second] = workingSpans({ ...slot, start: isoOf(from), end: isoOf(to) });
      if (!first) return [];
      return [
        { ...slot, start: isoOf(first.from), end: isoOf((second ?? first).to), pause: second ? slot.pause : null },
      ];
    })
    .map((piece, index) => (index === 0 ? piece : { ...piece, id: randomUUID() }));
}

export function makeRoomFor(database: Database, trainerId: string, lessons: Span[]): void {
  for (const lesson of lessons) {
    database.records.timeSlots = database.records.timeSlots.flatMap((slot) =>
      slot.trainerId === trainerId && workingSpans(slot).some((span) => overlap(span, lesson))
        ? cutAround(slot, lesson)
        : [slot],
    );
  }
}
