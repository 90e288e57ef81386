import { riderId } from '../../server/database/seedIds';
import type { Openings } from './opening';

export const analysesList: Openings = {
  MyAnalytics: { shows: 'View details' },
  StudentAnalytics: { params: { student: { id: riderId, name: 'Anna Svensson' } }, shows: 'View details' },
};
