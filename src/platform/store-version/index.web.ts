import type { StoreVersion } from './contract';

/** A page is always the newest. */
export const storeVersion: StoreVersion = {
  check: async () => ({ isNeeded: false, storeUrl: '' }),
};
