import { type TextKey, t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { NotificationsSwitcher, type NotNowModal } from '@/navigator/push';

const HOURS_OF_A_WEEK = 168;

/** Who has just asked something wants to hear of the answer. */
export const askForAnswerPushes = (notNowModal: NotNowModal, reason: TextKey) => {
  NotificationsSwitcher.displayContextualRequest({
    notNowModal,
    message: t(reason),
    delayHours: HOURS_OF_A_WEEK,
  }).catch(logUnhandled('Book'));
};
