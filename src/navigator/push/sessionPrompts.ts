import { connectSessionServices } from '@/state/session';
import { Notifications } from './Notifications';
import { NotificationsSwitcher } from './NotificationsSwitcher';
import { NotNowModal } from './NotNowModal';

const A_WEEK = 168;

connectSessionServices({
  tagPushUser: Notifications.setUserEmailAndTags,
  offerPushPrompt: () =>
    NotificationsSwitcher.displayContextualRequest({
      notNowModal: NotNowModal.PERMISSION_PN_GENERAL,
      delayHours: A_WEEK,
    }),
});
