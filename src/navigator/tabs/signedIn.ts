import { NotificationsSwitcher } from '../push/NotificationsSwitcher';
import { NotNowModal } from '../push/NotNowModal';

export { askForAnalysisCounts } from '@/analysis/analysisCounts';
export { startUploads, stopUploads } from '@/analysis/uploadSession';
export { connectActivityOutcomes } from '../activityOutcomes';
export { AuthenticatedNavigator, fetchHome } from './AuthenticatedNavigator';

const A_WEEK = 168;

export const offerPushPrompt = () =>
  NotificationsSwitcher.displayContextualRequest({
    notNowModal: NotNowModal.PERMISSION_PN_GENERAL,
    delayHours: A_WEEK,
  });
