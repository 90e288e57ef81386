import type { Openings } from './opening';

export const yearlySummary: Openings = { YearlySummary: { shows: /^Whoa, it is a year recap/ } };
