import { useIsFocused } from '@react-navigation/native';
import { PopupMessage } from '@/components/dialogs/PopupMessage';
import { t } from '@/core/i18n';
import { trainerActivities } from '@/state/activities';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { acceptedImage } from './activityImages';

/** Several screens hold it at once; the one in front tells that the feedback is sent. */
export const ActivityDialogs = () => {
  const dispatch = useAppDispatch();
  const feedbackSent = useAppSelector(({ trainerActivity }) => trainerActivity.feedbackSent);
  const isInFront = useIsFocused();
  if (!feedbackSent || !isInFront) return null;
  return (
    <PopupMessage
      image={acceptedImage}
      title={t('Activity.YOUR_FEEDBACK_SENT')}
      message={t('Activity.RIDER_WAS_NOTIFIED')}
      onClose={() => dispatch(trainerActivities.closeFeedbackSent())}
    />
  );
};
