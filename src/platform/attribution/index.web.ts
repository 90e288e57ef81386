import { note } from '../browser/journal';
import { onSignal } from '../browser/signals';
import type { Attribution } from './contract';

export type { AttributionLink } from './contract';

/** A browser installs nothing, so nothing is attributed; the record serves checks. */
export const attribution: Attribution = {
  start: (options) => note('attributionStart', options),
  onDeepLink: (listener) => onSignal('attributionLink', listener),
  logEvent: (name, values) => note('attributionEvent', { name, values }),
};
