export const SURFACE = 0;
export const TRAINING_TYPE = 1;

/** What the logged events are counted by. */
export type GroupType = typeof SURFACE | typeof TRAINING_TYPE;
