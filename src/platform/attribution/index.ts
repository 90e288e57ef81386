import { ifLinked } from '../linked/ifLinked';
import type { Attribution } from './contract';

export type { AttributionLink } from './contract';

const appsFlyer = ifLinked<typeof import('react-native-appsflyer').default>(
  'RNAppsFlyer',
  () => require('react-native-appsflyer').default,
);

/** Counting must never trouble the person; a developer sees it in the console. */
const warn = (error: unknown) => console.warn('Attribution', error);

export const attribution: Attribution = {
  start: ({ devKey, debug, appId, waitForTrackingAnswerSeconds, deepLinks, conversionData }) => {
    appsFlyer
      ?.initSdk({
        devKey,
        isDebug: debug,
        appId,
        timeToWaitForATTUserAuthorization: waitForTrackingAnswerSeconds,
        onDeepLinkListener: deepLinks,
        onInstallConversionDataListener: conversionData,
      })
      .catch(warn);
  },
  onDeepLink: (listener) =>
    appsFlyer?.onDeepLink(({ isDeferred, data }) =>
      listener({ isDeferred, data: { deep_link_value: data?.deep_link_value } }),
    ) ?? (() => undefined),
  logEvent: (name, values = {}) => {
    appsFlyer?.logEvent(name, values).catch(warn);
  },
};
