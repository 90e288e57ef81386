import { getAnalytics, logEvent as sendEvent } from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';
import type { Analytics } from './contract';

export type { Analytics } from './contract';

/** Counting must never trouble the person; a developer sees it in the console. */
const warn = (error: unknown) => console.warn('Analytics', error);

const send = async (name: string, properties?: Record<string, unknown>) => {
  // A build without the service's files counts nothing.
  if (getApps().length > 0) await sendEvent(getAnalytics(), name, properties);
};

const logEvent = (name: string, properties?: Record<string, unknown>) => {
  send(name, properties).catch(warn);
};

export const analytics: Analytics = {
  screenView: (screen) => logEvent('screen_view', screen),
  logEvent,
  logLogin: (method) => logEvent('login', { method }),
  logSignUp: (method) => logEvent('sign_up', { method }),
};
