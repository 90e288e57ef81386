import type { BookingType } from '../bookings/records';
import { Schedule } from '../bookings/schedule';
import type { Span } from '../bookings/spans';
import { isBooked } from '../bookings/status';
import type { Database } from '../database';
import { minute } from '../time';
import { type Days, spanIn, startingIn, sum } from './periods';

/** The empty text stands for all lessons. */
export type TypeFilter = BookingType | '';

const minutesOf = ({ from, to }: Span) => (to - from) / minute;

/** A trainer's minutes of one type; of feedback, the videos. */
export function timeOf(database: Database, trainerId: string, type: TypeFilter, timeZone: string) {
  const counter = (pieces: { from: number; size: number }[]) => (days: Days) =>
    sum(startingIn(pieces, spanIn(days, timeZone)).map(({ size }) => size));

  if (type === 'feedback') {
    const videos = database.records.bookings
      .filter((booking) => booking.trainerId === trainerId && booking.type === type && isBooked(booking))
      .map(({ date }) => ({ from: Date.parse(date), size: 1 }));
    return { booked: counter(videos), available: counter([]) };
  }

  const inMinutes = (span: Span) => ({ from: span.from, size: minutesOf(span) });
  const schedule = new Schedule(database, trainerId);
  const lessons = schedule.lessons.filter(
    ({ first, bookings }) => (!type || first.type === type) && bookings.some(isBooked),
  );
  const gaps = schedule.gaps.filter(({ slot }) => slot.available && (!type || slot.trainingTypes.includes(type)));
  return { booked: counter(lessons.map(inMinutes)), available: counter(gaps.map(inMinutes)) };
}
