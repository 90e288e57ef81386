import type { Database } from '../database';
import { sharesOf } from '../horses/access';
import type { Account } from '../people/records';
import { hour } from '../time';
import type { Ride } from './records';

/** A ride whose phone has been silent for so long is over, though nobody said so. */
const longestSilence = hour;

/** Everybody else who has the horse in their diary. */
export function invitedTo(database: Database, { eventId, publisherId, dismissedBy = [] }: Ride): Account[] {
  const { horses, horseEvents } = database.records;
  const horseId = horseEvents.find(({ id }) => id === eventId)?.horseId;
  const horse = horses.find(({ id }) => id === horseId);
  if (!horse) return [];
  const people = [database.account(horse.ownerId) ?? [], sharesOf(database, horse).map(({ user }) => user)].flat();
  return people.filter(({ id }) => id !== publisherId && !dismissedBy.includes(id));
}

export const invitationsOf = (database: Database, account: Account) =>
  database.records.rides
    .filter((ride) => !ride.completedDate && invitedTo(database, ride).some(({ id }) => id === account.id))
    .map((ride) => ({ ...ride, expiry: Date.parse(ride.syncDate) + longestSilence }))
    .filter(({ expiry }) => expiry > Date.now())
    .map(({ eventId, publisherId, expiry }) => ({
      horseEvent: { id: eventId },
      user: { name: database.account(publisherId)?.name ?? '' },
      invalidateAt: new Date(expiry).toISOString(),
    }));
