import { refuse } from '../../http/refusal';
import type { Database } from '../database';
import { horseFor } from '../horses/access';
import type { Account } from '../people/records';
import type { ActorType } from './records';

export const rideOf = (database: Database, eventId: string) =>
  database.records.rides.find((ride) => ride.eventId === eventId);

/** Whoever sees the horse may follow its rides. Whoever may plan its events may record one that is nobody else's. */
export function checkRideRole(database: Database, eventId: string, account: Account, actorType: ActorType) {
  const event = database.records.horseEvents.find(({ id }) => id === eventId);
  if (!event) throw refuse(404, 'EVENT_DOES_NOT_EXIST');
  if (actorType === 'subscriber') return horseFor(database, event.horseId, account);
  const horse = horseFor(database, event.horseId, account, 'createEvents');
  const { publisherId = account.id } = rideOf(database, eventId) ?? {};
  if (publisherId !== account.id) throw refuse(403, 'NOT_YOUR_RIDE');
  return horse;
}

/** A rider who may no longer record with the horse still comes in to end the ride: nobody else can. */
export function checkRideEntry(database: Database, eventId: string, account: Account, actorType: ActorType) {
  const ride = rideOf(database, eventId);
  const endsOwnRide = actorType === 'publisher' && ride?.publisherId === account.id && !ride.completedDate;
  if (!endsOwnRide) checkRideRole(database, eventId, account, actorType);
}

/** None once the event has been deleted. */
export function sharedEventId(database: Database, token: string) {
  const { rideShareLinks, horseEvents } = database.records;
  const eventId = rideShareLinks.find((link) => link.token === token)?.eventId;
  return horseEvents.find(({ id }) => id === eventId)?.id;
}
