import type { Openings } from './opening';

export const activities: Openings = {
  ActivityHome: { shows: 'Duration:' },
};
