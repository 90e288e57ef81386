import { horseIds } from '../../server/database/seedIds';
import type { Openings } from './opening';

const bella = { horseId: horseIds.bella, horseName: 'Bella' };

export const horseStatistics: Openings = {
  HorseStats: { params: bella, shows: 'Show jumping' },
  // She has both jumped and done groundwork on sand, which gives every kind of chart.
  HorseStatsDetails: {
    params: { ...bella, groupId: 1, groupName: 'Sand', groupType: 0, since: '1970-01-01T00:00:00.000Z' },
    shows: 'Numeric questions distribution',
  },
  HorseActivities: { params: { horse: { id: horseIds.bella, name: 'Bella' } }, shows: 'Show jumping' },
};
