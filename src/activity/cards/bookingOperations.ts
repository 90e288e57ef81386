import type { ActivityRecord } from '@/core/api';
import { logUnhandled } from '@/core/log';
import { BookingService } from '../BookingService';

type Operation = (activity: ActivityRecord) => Promise<unknown>;

const onPress = (operation: Operation) => (activity: ActivityRecord) => {
  operation(activity).catch(logUnhandled('Activity'));
};

/** As a card's buttons start them; each tells its own outcome. */
export const bookingOperations = {
  accept: onPress(BookingService.acceptActivity),
  decline: onPress(BookingService.declineActivity),
  cancel: onPress(BookingService.cancelActivity),
};
