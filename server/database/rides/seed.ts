import type { HorseEvent } from '../diary/records';
import { rideEventId, riderId } from '../seedIds';
import { minute } from '../time';
import type { RideRecords } from './records';
import { routeInTheWoods } from './routeInTheWoods';

export const seedRides = (horseEvents: HorseEvent[]): RideRecords => ({
  rides: horseEvents
    .filter(({ id }) => id === rideEventId)
    .map(({ id, start, duration }) => {
      const end = new Date(Date.parse(start) + duration * minute).toISOString();
      const route = routeInTheWoods(duration, 4);
      return { eventId: id, publisherId: riderId, startedDate: start, syncDate: end, completedDate: end, route };
    }),
  rideShareLinks: [],
});
