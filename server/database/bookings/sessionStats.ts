/*
 * Adds up the minutes and counts of a person's sessions, where the status alone decides what is
 * finished or upcoming.
 */
import { localTimeOf, midnightOf, startOfThisWeek } from '../localTime';
import type { Booking } from './records';

/** Weeks and months are those of the person's own calendar. */
export function sessionStats(bookings: Booking[], timeZone: string) {
  const finished = bookings.filter(({ status }) => status === 'finished');
  // A session counts in full when it starts at or after the moment.
  const minutesSince = (moment: number) =>
    finished.filter(({ date }) => Date.parse(date) >= moment).reduce((sum, { duration }) => sum + duration, 0);
  // Replaces the day of the month, so that the 17th becomes the 1st.
  const firstOfMonth = `${localTimeOf(Date.now(), timeZone).day.slice(0, 7)}-01`;
  return {
    weekMinutes: minutesSince(startOfThisWeek(timeZone)),
    monthMinutes: minutesSince(Date.parse(midnightOf(firstOfMonth, timeZone))),
    totalMinutes: minutesSince(0),
    upcomingSessionsCount: bookings.filter(({ status }) => status === 'accepted').length,
    completedSessionsCount: finished.length,
  };
}
