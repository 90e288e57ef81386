import { analysisCounts } from '@/analysis/analysisCounts';
import { gpsInvitations } from '@/feed/gpsInvitations';
import { NotificationsSwitcher } from '../push/NotificationsSwitcher';
import { NotNowModal } from '../push/NotNowModal';

export { startUploads, stopUploads } from '@/analysis/uploadSession';
export { connectActivityOutcomes } from '../activityOutcomes';
export { AuthenticatedNavigator, fetchHome } from './AuthenticatedNavigator';

const A_WEEK = 168;

/** Otherwise the first card would wait for the server, and an invitation would push it down. */
export const askForFeed = () => {
  analysisCounts.ask();
  gpsInvitations.ask();
};

export const offerPushPrompt = () =>
  NotificationsSwitcher.displayContextualRequest({
    notNowModal: NotNowModal.PERMISSION_PN_GENERAL,
    delayHours: A_WEEK,
  });
