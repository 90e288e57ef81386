import type { HorseEvent } from '../diary/records';
import { rideEventId, riderId } from '../seedIds';
import { minute } from '../time';
import type { RideRecords } from './records';
import { routeInTheWoods } from './routeInTheWoods';

/** Each step is long enough to be drawn, so the ride is as long on the map as in its event. */
const secondsApart = 8;

export const seedRides = (horseEvents: HorseEvent[]): RideRecords => ({
  rides: horseEvents
    .filter(({ id }) => id === rideEventId)
    .map(({ id, start, duration }) => {
      const end = new Date(Date.parse(start) + duration * minute).toISOString();
      const route = routeInTheWoods(duration, secondsApart);
      return { eventId: id, publisherId: riderId, startedDate: start, syncDate: end, completedDate: end, route };
    }),
  rideShareLinks: [],
});
