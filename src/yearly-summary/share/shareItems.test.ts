import { type SharedSummary, shareItemsOf, topPlaceOf } from './shareItems';

const paid = (paidCount: number) => ({ analyses: { uploadsCount: 1, liveCount: 1, paidCount } });
const gps = (totalDistanceKm: number) => ({ gps: { totalDistanceKm, longestDistanceKm: 0, fastestSpeedKph: 0 } });

it.each<[string, SharedSummary, string[], number | null]>([
  ['nothing', { ...paid(0), gps: null, eventsRanking: null }, [], null],
  [
    'a tie in the diary',
    {
      ...paid(3),
      ...gps(12.34),
      analyticsImprovement: { pace: 'trot', value: 0.125 },
      eventsRanking: { loggedEventsCount: 40, plannedEventsCount: 40, topLoggedEventsPlace: 5 },
    },
    [
      '3 Seat analyses carried out / Improved 13% this year',
      '40 Logged activities / Top 5 this year',
      '12.3 km ridden in total',
    ],
    5,
  ],
  [
    'the place of an improvement that has no row',
    {
      ...paid(0),
      analyticsImprovement: { pace: 'walk', value: 0.1, topPlace: 5 },
      eventsRanking: {
        loggedEventsCount: 0,
        plannedEventsCount: 1,
        topLoggedEventsPlace: null,
        topPlannedEventsPlace: 7,
      },
    },
    ['1 Planned activity / Top 7 this year'],
    5,
  ],
  [
    'the place of the other diary kind',
    {
      ...paid(0),
      ...gps(0.5),
      eventsRanking: { loggedEventsCount: 4, plannedEventsCount: 5, topLoggedEventsPlace: 3 },
      digitalTrainings: { count: 1, trainer: { name: 'Maja', photos: { photo256x256: '' } } },
    },
    ['5 Planned activities', '1 / Digital training', '500.00 m ridden in total'],
    3,
  ],
])('the picture of a year with %s', (_, summary, rows, topPlace) => {
  expect(shareItemsOf(summary).map(({ title, subtitle }) => (subtitle ? `${title} / ${subtitle}` : title))).toEqual(
    rows,
  );
  expect(topPlaceOf(summary)).toBe(topPlace);
});
