import { failureText } from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { NotificationsSwitcher } from '@/navigator/push/NotificationsSwitcher';
import { NotNowModal } from '@/navigator/push/NotNowModal';
import type { ReminderChoices } from './ReminderConfiguration';

const REFUSALS = ['REMINDER_LATER_THAN_START', 'REMINDER_TYPE_NOT_CHOSEN', 'INVALID_REMINDER_DATE_TIME'] as const;

/** Nothing for a failure that isn't about the reminder. */
export const explainReminderRefusal = (error: unknown): TextKey | undefined => {
  const refusal = REFUSALS.find((code) => code === failureText(error));
  return refusal && `TrainingDiary.${refusal}`;
};

/** For after a reminder was saved. */
export const askForReminderNotifications = (reminder: ReminderChoices | null) => {
  if (!reminder?.pushNotificationShouldBeSent && !reminder?.smsShouldBeSent) return;
  NotificationsSwitcher.displayContextualRequest({
    notNowModal: NotNowModal.PERMISSION_PN_DIARY_REMINDER,
    message: t('PermissionRationale.PN.DIARY_REMINDER'),
    delayHours: 1,
  }).catch(logUnhandled('Reminder'));
};
