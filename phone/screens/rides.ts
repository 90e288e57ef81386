import { postCreateTrackingHorseEvent } from '@/core/api';
import { horseIds, rideEventId } from '../../server/database/seedIds';
import type { Openings } from './opening';

export const rides: Openings = {
  GpsTracker: {
    params: async () => ({ eventId: (await postCreateTrackingHorseEvent(horseIds.saga)).id }),
    shows: '10.80 kph',
  },
  GpsRoute: { params: { eventId: rideEventId }, shows: 'riding Saga' },
};
