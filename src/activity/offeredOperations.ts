import { type ActivityRecord, ActivityStatus, ActivityType } from '@/core/api';
import { isPartnerExpert } from '@/state/activities';

const { PENDING, ACCEPTED, DECLINED, CANCELLED } = ActivityStatus;

type Booking = Pick<ActivityRecord, 'type' | 'status' | 'isReversedBooking' | 'hasInvoice'>;

export type RiderOperation = 'decline' | 'accept' | 'cancel' | 'start' | 'remove';

/** In the order of the buttons. */
export const riderOperations = ({ type, status, isReversedBooking, hasInvoice }: Booking): RiderOperation[] => {
  if (status === DECLINED) return hasInvoice ? [] : ['remove'];
  if (type === ActivityType.FEEDBACK) return [];
  if (status === PENDING) return isReversedBooking ? ['decline', 'accept'] : ['cancel'];
  if (status === ACCEPTED) return type === ActivityType.DIGITAL_TRAINING ? ['cancel', 'start'] : ['cancel'];
  return [];
};

export type TrainerOperation =
  'createInvoice' | 'remove' | 'cancel' | 'decline' | 'giveFeedback' | 'invoiceAndFeedback';

/** Of a booking among the trainer's own, in the order of the buttons. A rider's request is called off by declining it. */
export const trainerOperations = (
  booking: Booking & Pick<ActivityRecord, 'trainerId' | 'canObtainAudioFeedback'>,
): TrainerOperation[] => {
  const { type, status, hasInvoice } = booking;
  const isCalledOff = status === DECLINED || status === CANCELLED;
  if (type === ActivityType.FEEDBACK) {
    if (isCalledOff && !hasInvoice) return ['remove'];
    return [booking.canObtainAudioFeedback ? 'giveFeedback' : 'invoiceAndFeedback'];
  }
  const operations: TrainerOperation[] = [];
  if (!hasInvoice && status !== PENDING && !isPartnerExpert(booking.trainerId)) operations.push('createInvoice');
  if (!isCalledOff) operations.push(booking.isReversedBooking ? 'cancel' : 'decline');
  else if (!hasInvoice) operations.push('remove');
  return operations;
};
