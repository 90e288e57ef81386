import { ifLinked } from '../linked/ifLinked';
import type { Analytics } from './contract';

const service = ifLinked<typeof import('@react-native-firebase/analytics')>('NativeRNFBTurboAnalytics', () =>
  require('@react-native-firebase/analytics'),
);

/** Counting must never trouble the person; a developer sees it in the console. */
const warn = (error: unknown) => console.warn('Analytics', error);

const send = async (name: string, properties?: Record<string, unknown>) => {
  await service?.logEvent(service.getAnalytics(), name, properties);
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
