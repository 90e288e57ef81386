import { horseIds, riderId, secondTrainerId, trainerId } from '../seedIds';
import { emptyYear, type SummaryRecords } from './records';

export const seedSummaries = (): SummaryRecords => ({
  yearlySummaries: {
    [riderId]: [
      {
        photos: ['horses/bella.svg'],
        analyses: { uploadsCount: 14, liveCount: 9, paidCount: 23 },
        analyticsImprovement: { pace: 'trot', value: 0.12, topPlace: 25 },
        digitalTrainings: { count: 8, trainerId },
        topHorse: { horseId: horseIds.saga, eventsCount: 142 },
        eventsRanking: { loggedEventsCount: 218, plannedEventsCount: 96, topLoggedEventsPlace: 10 },
        gps: { totalDistanceKm: 412.64, longestDistanceKm: 21.4, fastestSpeedKph: 34.72 },
      },
      {
        photos: ['horses/saga.svg'],
        analyses: { uploadsCount: 1, liveCount: 0, paidCount: 2 },
        digitalTrainings: { count: 1, trainerId: secondTrainerId },
        gps: { totalDistanceKm: 12.04, longestDistanceKm: 0.5, fastestSpeedKph: 23.456 },
      },
      emptyYear,
    ],
  },
});
