import { getProfileData } from '@/core/api';
import { horseIds, studentIds } from '../../server/database/seedIds';
import type { Openings } from './opening';

export const progress: Openings = {
  // The route has two layouts: each role opens one.
  AnalyticsProgress: {
    params: async () =>
      (await getProfileData()).type === 'Rider'
        ? { trackingMode: 'horse', horseId: horseIds.saga, horseInfo: { name: 'Saga' }, metric: 'ALL' }
        : { trackingMode: 'rider', studentId: studentIds.karin },
    shows: 'from first to last session',
  },
};
