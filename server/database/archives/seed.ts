/*
 * Gives the seeded rider's two latest finished digital lessons their recordings, matching lessons
 * to `clipsByLesson` by place; older lessons find no clips there and add nothing.
 */
import type { Booking } from '../bookings/records';
import type { Account } from '../people/records';
import { riderId } from '../seedIds';
import { minute } from '../time';
import type { Archive } from './records';

const clipSeconds = 10;

/** Of the rider's two latest digital lessons, the latest first. */
const clipsByLesson: Archive['clip'][][] = [['walk', 'trot', 'canter'], ['trot']];

export function seedArchives(accounts: Account[], bookings: Booking[]): { archives: Archive[] } {
  // Filtering makes a new array, so sorting leaves the order of the given bookings alone. The
  // latest lesson's canter clip becomes `seeded-recording-0-2`, created three minutes after the
  // start.
  const lessons = bookings
    .filter((booking) => booking.riderId === riderId && booking.type === 'training' && booking.status === 'finished')
    .sort((one, other) => other.date.localeCompare(one.date));
  return {
    archives: lessons.flatMap(({ id, date, trainerId }, place) =>
      (clipsByLesson[place] ?? []).map((clip, index) => ({
        id: `seeded-recording-${place}-${index}`,
        sessionId: `lesson-${id}`,
        riderId,
        name: accounts.find((account) => account.id === trainerId)?.name ?? '',
        createdAt: new Date(Date.parse(date) + (index + 1) * minute).toISOString(),
        duration: clipSeconds,
        clip,
      })),
    ),
  };
}
