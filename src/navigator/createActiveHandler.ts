import { postAppGotActive } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { throttle } from '@/core/events';
import { logUnhandled } from '@/core/log';
import { isIOS, UserRole } from '@/core/settings';
import { attribution } from '@/platform/attribution';
import { trackingPermission } from '@/platform/tracking-permission';
import { getStore } from '@/state/getStore';
import { refreshProfile } from '@/state/profile';
import { NavigationService } from './NavigationService';

const TAG = 'App';
const NOTICE_PERIOD = 30_000;

const askForTracking = async () => {
  if ((await trackingPermission.status()) === 'requestable') await trackingPermission.request();
};

const tellServer = () => {
  // The person may have signed out since the call was put off.
  if (!TokenStore.isAuthenticated()) return;
  postAppGotActive().catch(logUnhandled(TAG));
};

/** A trainer comes back here from the payment provider's pages. */
const leaveStripeInfo = (stripeAccountId: string | null | undefined) => {
  if (stripeAccountId) NavigationService.navigate('Payments', { showOnboardingMessage: true });
  else NavigationService.navigate('PremiumCRMHome');
};

const reloadProfile = async () => {
  const { type, stripeAccountId } = await getStore().dispatch(refreshProfile());
  if (type === UserRole.TRAINER && NavigationService.activeRouteName === 'StripeInfo') leaveStripeInfo(stripeAccountId);
};

/** What the app does each time the person returns to it. */
export const createActiveHandler = () => {
  const tellServerNowAndThen = throttle(tellServer, NOTICE_PERIOD);
  return {
    handle: () => {
      if (isIOS) askForTracking().catch(logUnhandled(TAG));
      attribution.logEvent('App open');
      if (!TokenStore.isInitialized() || !TokenStore.isAuthenticated()) return;
      tellServerNowAndThen();
      reloadProfile().catch(logUnhandled(TAG));
    },
    cancel: tellServerNowAndThen.cancel,
  };
};
