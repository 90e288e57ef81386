import { isDriven } from '../browser/journal';

const load = async () => {
  window.tovanikDriver = (await import('./driver')).driver;
};

/** The address with `?driver=1` gives checks `window.tovanikDriver`; no other page loads it. */
export const startDriver = () => {
  if (isDriven) load().catch(console.error);
};
