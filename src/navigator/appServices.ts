import { logUnhandled } from '@/core/log';
import { isIOS, settings } from '@/core/settings';
import { appState } from '@/platform/app-state';
import { attribution } from '@/platform/attribution';
import { onDriverOpensScreen } from '@/platform/driver';
import { store } from '@/state/store';
import { createActiveHandler } from './createActiveHandler';
import { DeepLinkService } from './links';
import { NavigationService } from './NavigationService';
import { PendingActivitiesPoller } from './poller/PendingActivitiesPoller';
import { Notifications } from './push/Notifications';

/** Stands in for a build without a key of its own. */
const FALLBACK_KEY = 'DevelopmentKey00000000';

const startAttribution = () => {
  const { appFlyerDevKey, iosProductId, androidProductId } = settings;
  attribution.start({
    devKey: appFlyerDevKey || FALLBACK_KEY,
    debug: !appFlyerDevKey,
    appId: isIOS ? iosProductId : androidProductId,
    waitForTrackingAnswerSeconds: 10,
    deepLinks: true,
    conversionData: false,
  });
};

/** Starts what runs as long as the app does, and gives the operation that ends it. */
export const startAppServices = () => {
  const activeHandler = createActiveHandler();
  Notifications.subscribe(store);
  const stopListening = appState.listen((state) => {
    if (state === 'active') activeHandler.handle();
  });
  DeepLinkService.initialize().catch(logUnhandled('DeepLinkService'));
  const stopAttributionLinks = attribution.onDeepLink(DeepLinkService.onAppsflyerDeepLink);
  const stopDriver = onDriverOpensScreen(NavigationService.open);
  startAttribution();
  PendingActivitiesPoller.initialize();

  return () => {
    Notifications.unsubscribe();
    stopListening();
    activeHandler.cancel();
    stopAttributionLinks();
    stopDriver();
    DeepLinkService.cleanup();
    PendingActivitiesPoller.cleanup();
  };
};
