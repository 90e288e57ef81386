import type { ActivityRecord } from '@/core/api';
import { logUnhandled } from '@/core/log';
import { acceptActivity, cancelActivity, declineActivity } from '../BookingService';

type Operation = (activity: ActivityRecord) => Promise<unknown>;

const onPress = (operation: Operation) => (activity: ActivityRecord) => {
  operation(activity).catch(logUnhandled('Activity'));
};

/** As a card's buttons start them; each tells its own outcome. */
export const bookingOperations = {
  accept: onPress(acceptActivity),
  decline: onPress(declineActivity),
  cancel: onPress(cancelActivity),
};
