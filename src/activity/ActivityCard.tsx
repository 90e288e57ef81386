import { memo } from 'react';
import { ActivityStatus, ActivityType } from '@/core/api';
import { NavigationService } from '@/navigator/NavigationService';
import { trainerActivities } from '@/state/activities';
import { useAppDispatch } from '@/state/hooks';
import { bookingOperations } from './cards/bookingOperations';
import { type CardButton, CardButtons } from './cards/CardButtons';
import type { CardProps } from './lists/BaseActivityScreen';
import { type TrainerOperation, trainerOperations } from './offeredOperations';
import { Feedback } from './trainer/Feedback';
import { Training } from './trainer/Training';

type Props = CardProps & {
  /** The server has removed the activity or refused to; the store tells of a refusal. */
  onRemovalSettled?: () => void;
};

/** One of a trainer's own bookings, with all that can be done about it. */
export const ActivityCard = memo(function ActivityCard({ onRemovalSettled, ...card }: Props) {
  const dispatch = useAppDispatch();
  const { activity } = card;

  const writeInvoice = () => NavigationService.navigate('ActivityInvoice', { activityId: activity.id });
  const giveFeedback = () => NavigationService.navigate('AudioFeedback', { activity });
  const remove = () => {
    const settle = () => onRemovalSettled?.();
    dispatch(trainerActivities.deleteActivity(activity)).then(settle, settle);
  };

  const buttonOf: Record<TrainerOperation, CardButton> = {
    createInvoice: { text: 'Activity.CREATE_INVOICE', isPrimary: true, onPress: writeInvoice },
    remove: { text: 'Activity.REMOVE', onPress: remove },
    cancel: { text: 'Activity.CANCEL', onPress: () => bookingOperations.cancel(activity) },
    decline: { text: 'Activity.CANCEL', onPress: () => bookingOperations.decline(activity) },
    giveFeedback: { text: 'Activity.GIVE_FEEDBACK', onPress: giveFeedback },
    invoiceAndFeedback: { text: 'Activity.COMPLETE_INVOICE_AND_SEND_FEEDBACK', onPress: writeInvoice },
  };
  const buttons = (
    <CardButtons isStacked buttons={trainerOperations(activity).map((operation) => buttonOf[operation])} />
  );

  if (activity.type !== ActivityType.FEEDBACK) return <Training {...card} buttons={buttons} />;
  const isToBeSpokenOver = activity.canObtainAudioFeedback && activity.status === ActivityStatus.ACCEPTED;
  return <Feedback {...card} buttons={buttons} onPlayPress={isToBeSpokenOver ? giveFeedback : undefined} />;
});
