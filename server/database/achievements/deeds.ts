/*
 * Works out when a person did each rewarded deed and, from that, when an achievement was reached.
 * `reachedAt` looks up the function for the achievement's deed in `timesOf`, sorts the times it
 * returns and takes the one at position `quantity`. With quantity 3 and two deeds, index 2 lies
 * past the end, so the result is undefined, meaning not reached.
 */
import { type Achievement, achievements, type Deed } from '../../reference/achievements';
import type { AnalysisRecords } from '../analyses/records';
import type { Booking } from '../bookings/records';
import { endOf, isLesson, isPast } from '../bookings/status';
import type { DiaryRecords } from '../diary/records';
import type { Horse } from '../horses/records';
import type { Account } from '../people/records';

export type DeedRecords = Pick<DiaryRecords, 'horseEvents'> &
  Pick<AnalysisRecords, 'rideAnalyses'> & { horses: Horse[]; bookings: Booking[] };

/**
 * An accepted lesson counts as soon as `isPast` holds, even if its status never moved on to
 * finished.
 */
const wasRidden = (booking: Booking) =>
  isLesson(booking) && (booking.status === 'finished' || (booking.status === 'accepted' && isPast(booking)));

/** When the person did each. */
const timesOf: Record<Deed, (records: DeedRecords, personId: string) => number[]> = {
  loggedEvent: ({ horses, horseEvents }, personId) => {
    // Events name a horse and no person, so they count for whoever owns the horse now.
    const own = new Set(horses.filter(({ ownerId }) => ownerId === personId).map(({ id }) => id));
    return horseEvents
      .filter(({ horseId, eventType }) => eventType === 'logged' && own.has(horseId))
      .map(({ start }) => Date.parse(start));
  },
  // The same lesson counts for its rider and for its trainer.
  lesson: ({ bookings }, personId) =>
    bookings
      .filter((booking) => [booking.riderId, booking.trainerId].includes(personId) && wasRidden(booking))
      .map(endOf),
  analysis: ({ rideAnalyses }, personId) =>
    rideAnalyses
      .filter(({ ownerId, status }) => ownerId === personId && status === 'paid')
      .map(({ createdAt }) => Date.parse(createdAt)),
};

/** Trainers keep no diary. */
export const achievementsOpenTo = ({ type }: Account) =>
  achievements.filter(({ deed }) => type === 'Rider' || deed !== 'loggedEvent');

/** When the person had done enough for it, if they have. */
export const reachedAt = (records: DeedRecords, { id }: Account, { deed, quantity }: Achievement) =>
  timesOf[deed](records, id).sort((one, other) => one - other)[quantity - 1];
