import type { OverTheAir } from './contract';

export type { AvailableUpdate, UpdatePackage } from './contract';

/** A page is always the newest: it comes from the server at each start. */
export const overTheAir: OverTheAir = {
  confirmRunning: async () => undefined,
  check: async () => null,
  pending: async () => null,
  install: async () => window.location.reload(),
};
