import { riderId, studentIds } from '../../server/database/seedIds';
import type { Openings } from './opening';

export const dashboardAnalytics: Openings = {
  Sessions: { shows: 'Hours' },
  Income: { shows: 'Revenue Types' },
  AnalyticsCRM: { params: { type: 'Sessions', defaultTabIndex: 0 }, shows: 'Hours' },
  StudentSearchList: { shows: 'Karin Berg' },
  StudentSessionsList: {
    params: { student: { id: studentIds.jonas, name: 'Jonas Hed' } },
    shows: 'Accepted',
    isForTrainers: true,
  },
  ActivityDetails: {
    params: { type: 'traditional_training', id: 'seeded-accepted' },
    shows: 'Can we work on the right rein?',
  },
  SelectedUserTransactions: {
    params: { rider: { riderId, riderName: 'Anna Svensson' } },
    shows: /Anna Svensson/,
    isForTrainers: true,
  },
};
