import { riderId } from '../../server/database/seedIds';
import type { Openings } from './opening';

export const dashboardHome: Openings = {
  PremiumCRMHome: { shows: /% vs / },
  StudentCard: { params: { student: { id: riderId, name: 'Anna', age: 31 } }, shows: '31 years', isForTrainers: true },
};
