import { note } from '../browser/journal';

/** A page is in no store. */
export const storeRating = {
  request: async (): Promise<void> => note('storeRating', null),
};
