import { promiseDialog } from '@/components/dialogs';
import { createLogger, logUnhandled } from '@/core/log';
import { getStore } from '@/state/getStore';
import { getNotificationsEnabled, updateUserData } from '@/state/profile';
import { NotificationRationaleModal } from './NotificationRationaleModal';
import { Notifications } from './Notifications';
import { type NotNowModal, NotNowModalScheduler } from './NotNowModal';

const TAG = 'NotificationsSwitcher';
const logger = createLogger(TAG);

type ContextualRequest = {
  notNowModal: NotNowModal;
  /** A general text stands in for it. */
  message?: string;
  /** How long the same prompt stays away, whatever the answer. */
  delayHours?: number;
};

const areNotificationsEnabled = () =>
  getNotificationsEnabled(getStore().getState()) === true &&
  Notifications.pushNotificationsEnabledObservableValue.get();

/** Notifications as the person sees them: on this phone and in the profile. */
const setNotificationsEnabled = async (enabled: boolean) => {
  Notifications.setPushNotificationsEnabled(enabled);
  try {
    await getStore().dispatch(updateUserData({ notifications: enabled }));
  } catch (e) {
    logger.error('Error toggling notifications', { e, enabled });
    throw e;
  }
};

/** Asks for notifications at a moment when they matter. */
const displayContextualRequest = async ({ notNowModal, message, delayHours = 20 }: ContextualRequest) => {
  if (areNotificationsEnabled() || !(await NotNowModalScheduler.shouldShowModal(notNowModal))) return;
  // Put off before it shows: leaving the app with the question open is an answer too.
  NotNowModalScheduler.delayModal(notNowModal, delayHours).catch(logUnhandled(TAG));
  const answer = await promiseDialog(NotificationRationaleModal, { message });
  // A failure is in the log; nobody waits for it here.
  if (answer === NotificationRationaleModal.Result.OK) setNotificationsEnabled(true).catch(() => undefined);
};

export const NotificationsSwitcher = { areNotificationsEnabled, setNotificationsEnabled, displayContextualRequest };
