import { note } from '../browser/journal';
import type { Analytics } from './contract';

/** Only installed apps are counted; the record serves checks. */
export const analytics: Analytics = {
  screenView: (screen) => note('screenView', screen),
  logEvent: (name, properties) => note('analyticsEvent', { name, properties }),
  logLogin: (method) => note('analyticsEvent', { name: 'login', properties: { method } }),
  logSignUp: (method) => note('analyticsEvent', { name: 'sign_up', properties: { method } }),
};
