import type { Database } from '../database';
import { hour, minute } from '../time';
import type { Booking } from './records';

/** A lesson that runs late can still be joined, and stays in the lists so long. */
const lingering = hour;

export const isLesson = ({ type }: Booking) => type !== 'feedback';

/** Still to be answered, ridden or given. */
export const isOpen = ({ status }: Booking) => status === 'pending' || status === 'accepted';

/** Neither declined nor cancelled. */
export const stands = (booking: Booking) => isOpen(booking) || booking.status === 'finished';

/** Agreed on by both, whether it lies ahead or is done. */
export const isBooked = ({ status }: Booking) => status === 'accepted' || status === 'finished';

export const endOf = ({ date, duration }: Pick<Booking, 'date' | 'duration'>) => Date.parse(date) + duration * minute;

/** A feedback is owed until it is given, also after its deadline. */
export function isPast(booking: Booking): boolean {
  if (booking.status === 'finished') return true;
  return (isLesson(booking) || !isOpen(booking)) && endOf(booking) + lingering < Date.now();
}

export function finishPastLessons(database: Database): void {
  for (const booking of database.records.bookings) {
    if (booking.status === 'accepted' && isPast(booking)) booking.status = 'finished';
  }
}

export const byDate = (one: Booking, other: Booking) => Date.parse(one.date) - Date.parse(other.date);
