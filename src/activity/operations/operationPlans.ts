import { sendBookingNote } from '@/chat/sendBookingNote';
import { promiseDialog } from '@/components/dialogs';
import {
  type ActivityRecord,
  type BulkOperation,
  postBulkAcceptActivities,
  postBulkCancelActivities,
  postBulkDeclineActivities,
} from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { InAppRatingService } from '@/core/inAppRating';
import { UserRole } from '@/core/settings';
import { getActivityTypeChatText, isPartnerExpert } from '@/state/activities';
import { getStore } from '@/state/getStore';
import { acceptedImage } from '../activityImages';
import { addActivityEvent } from './addActivityEvent';
import type { SuccessTexts } from './BookingActionSuccessDialog';
import { BookingTextAndHorseInputsDialog } from './BookingTextAndHorseInputsDialog';
import { BookingTextAndLocationInputsDialog } from './BookingTextAndLocationInputsDialog';
import { BookingTextInputDialog } from './BookingTextInputDialog';

export type OperationData = { message: string; horseId?: string | null; location?: string };

/** What differs between accepting, declining and cancelling. */
export type OperationPlan = {
  /** `entered` fills the dialog again after a failure. */
  ask(onSubmit: (data: OperationData) => Promise<void>, entered?: OperationData): Promise<unknown>;
  send(target: { activitiesIds: string[]; silenceNotifications: boolean }, data: OperationData): Promise<unknown>;
  success: SuccessTexts;
  bulkTexts: `Activity.BULK.${Uppercase<BulkOperation>}`;
  complete(isSamePerson: () => boolean): Promise<void> | void;
};

type Planner = (activity: ActivityRecord, asTrainer: boolean) => OperationPlan;

export const otherPartyOf = (activity: ActivityRecord, asTrainer: boolean) =>
  asTrainer
    ? { id: activity.riderId, name: activity.riderName, role: UserRole.RIDER }
    : { id: activity.trainerId, name: activity.trainerName, role: UserRole.TRAINER };

const sendChatMessageRegardingActivity = (activity: ActivityRecord, asTrainer: boolean, key: TextKey) => {
  const { trainerName, riderName, date, type, trainerId } = activity;
  const values = { trainerName, riderName, date, trainingType: getActivityTypeChatText(type, trainerId) };
  getStore().dispatch(sendBookingNote(otherPartyOf(activity, asTrainer), key, values));
};

const accept: Planner = (activity, asTrainer) => {
  const isMeeting = isPartnerExpert(activity.trainerId);
  const unlessMeeting = (key: TextKey) => (isMeeting ? '' : t(key));
  const title = t('Activity.ACCEPT_REQUEST');
  return {
    ask: (onSubmit, entered) => {
      if (asTrainer) {
        const message = unlessMeeting('Activity.ACCEPT_REQUEST_MESSAGE');
        return promiseDialog(BookingTextInputDialog, { title, message, onSubmit, entered });
      }
      if (isMeeting) return promiseDialog(BookingTextAndLocationInputsDialog, { title, onSubmit, entered });
      const message = t('Activity.ACCEPT_PROPOSAL_MESSAGE');
      return promiseDialog(BookingTextAndHorseInputsDialog, { title, message, onSubmit, entered });
    },
    send: (target, { message, ...choices }) =>
      postBulkAcceptActivities({ ...target, acceptMessage: message, ...choices }),
    success: {
      title: t(asTrainer ? 'Activity.YOU_ACCEPTED_REQUEST' : 'Activity.YOU_ACCEPTED_PROPOSAL'),
      message: asTrainer
        ? unlessMeeting('Activity.RIDER_NOTIFIED_REMEMBER_ADD_TO_CALENDAR')
        : t('Activity.TRAINER_NOTIFIED_ABOUT_ACCEPTED_PROPOSAL'),
      image: acceptedImage,
    },
    bulkTexts: 'Activity.BULK.ACCEPT',
    complete: async (isSamePerson) => {
      const note = asTrainer
        ? 'Inbox.BOOKING_REQUEST_APPROVED_FROM_TRAINER'
        : 'Inbox.BOOKING_PROPOSAL_APPROVED_FROM_RIDER';
      sendChatMessageRegardingActivity(activity, asTrainer, note);
      await addActivityEvent(activity);
      if (asTrainer && isSamePerson()) await InAppRatingService.requestInAppRatingIfPossible();
    },
  };
};

const askForReason =
  (title: TextKey, message: TextKey): OperationPlan['ask'] =>
  (onSubmit, entered) =>
    promiseDialog(BookingTextInputDialog, { title: t(title), message: t(message), onSubmit, entered });

const decline: Planner = (activity, asTrainer) => ({
  ask: askForReason('Activity.DENY', 'Activity.WRITE_DECLINE_REASON_COMMENT'),
  send: (target, { message }) => postBulkDeclineActivities({ ...target, declineMessage: message }),
  success: asTrainer
    ? { title: t('General.YOUR_MESSAGE_SENT'), message: t('Activity.WAIT_FOR_NEW_RIDER_REQUEST') }
    : { title: t('Activity.PROPOSAL_DENIED'), message: t('Activity.WAIT_FOR_NEW_TRAINER_PROPOSAL') },
  bulkTexts: 'Activity.BULK.DECLINE',
  complete: () =>
    sendChatMessageRegardingActivity(
      activity,
      asTrainer,
      asTrainer ? 'Inbox.BOOKING_REQUEST_DECLINED_FROM_TRAINER' : 'Inbox.BOOKING_PROPOSAL_DECLINED_FROM_RIDER',
    ),
});

const cancellationNote = ({ isReversedBooking }: ActivityRecord, asTrainer: boolean): TextKey => {
  if (asTrainer) return 'Inbox.APPROVED_PROPOSAL_CANCELLED_FROM_TRAINER';
  return isReversedBooking
    ? 'Inbox.APPROVED_PROPOSAL_CANCELLED_FROM_RIDER'
    : 'Inbox.APPROVED_BOOKING_CANCELLED_FROM_RIDER';
};

const cancel: Planner = (activity, asTrainer) => ({
  ask: askForReason('Activity.CANCEL_ACTIVITY', 'Activity.SPECIFY_REASON_TO_CANCEL'),
  send: (target, { message }) => postBulkCancelActivities({ ...target, cancelMessage: message }),
  success: {
    title: t('Activity.TRAINING_CANCELED'),
    message: t(
      asTrainer
        ? 'Activity.RIDER_NOTIFIED_ABOUT_CANCELED_TRAINING'
        : 'Activity.TRAINER_NOTIFIED_ABOUT_CANCELED_TRAINING',
    ),
  },
  bulkTexts: 'Activity.BULK.CANCEL',
  complete: () => sendChatMessageRegardingActivity(activity, asTrainer, cancellationNote(activity, asTrainer)),
});

export const planOperation: Record<BulkOperation, Planner> = { accept, decline, cancel };
