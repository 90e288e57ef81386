import { standardMeals } from '../../reference/standardMeals';
import { horseIds, riderId } from '../seedIds';
import type { DailyFeed } from './records';

/** As the app saves them: with an empty line at the end, in which the next feed is written. */
const lines = (...feeds: [name: string, amount: string][]) => [
  ...feeds.map(([name, amount]) => ({ name, amount })),
  { name: null, amount: null },
];

const ofSaga = { horseId: horseIds.saga, authorId: riderId };

export const seedDailyFeeds = (): DailyFeed[] => [
  {
    ...ofSaga,
    id: 'feed0000-0000-4000-8000-000000000001',
    templateId: standardMeals.breakfast,
    name: 'Breakfast',
    time: '06:30:00',
    hayFeeds: lines(['Haylage', '3 kg']),
    hardFeeds: lines(['Oats', '1 kg'], ['Beet Pulp', '0.5 kg']),
    supplements: lines(['Minerals', '80 g']),
    notes: 'Hay first, hard feed half an hour later.',
  },
  {
    ...ofSaga,
    id: 'feed0000-0000-4000-8000-000000000002',
    templateId: standardMeals.evening,
    name: 'Evening',
    time: '17:00:00',
    hayFeeds: lines(['Haylage', '3 kg']),
    hardFeeds: lines(['Oats', '1 kg']),
    supplements: lines(['Salt', '20 g']),
    notes: null,
  },
  {
    ...ofSaga,
    id: 'feed0000-0000-4000-8000-000000000003',
    templateId: standardMeals.night,
    name: 'Night',
    time: '21:00:00',
    hayFeeds: lines(['Haylage', '4 kg']),
    hardFeeds: lines(),
    supplements: lines(),
    notes: null,
  },
];
