import type { PermissionsByPrecision } from './contract';

/** An iPhone has no such permissions. */
export const byPrecision: PermissionsByPrecision = {
  isAllowed: async () => false,
  requestPrecise: async () => 'unavailable',
  requestBoth: async () => ({ preciseLocation: 'unavailable', approximateLocation: 'unavailable' }),
};
