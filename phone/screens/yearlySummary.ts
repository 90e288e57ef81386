import type { Openings } from './opening';

export const yearlySummary: Openings = { YearlySummary: { shows: 'WRAP!' } };
