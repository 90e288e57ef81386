import { isDriven } from '../browser/journal';
import { onSignal } from '../browser/signals';

const load = async () => {
  window.tovanikDriver = (await import('./driver')).driver;
};

/** The address with `?driver=1` gives checks `window.tovanikDriver`; no other page loads it. */
export const startDriver = () => {
  if (isDriven) load().catch(console.error);
};

export const onDriverOpensScreen = (open: (name: string, params?: object) => void) =>
  onSignal('screen', ({ name, params }) => open(name, params));
