import { NavigationService } from '@/navigator/NavigationService';
import { isPartnerExpert, riderActivities } from '@/state/activities';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { GdprInsurancePopup } from './GdprInsurancePopup';
import { TrainingMode } from './TrainingMode';

/** A meeting with the partner's expert is recorded and always has video: a notice takes the place of the choice. */
export const LessonStart = () => {
  const dispatch = useAppDispatch();
  const activity = useAppSelector(({ riderActivity }) => riderActivity.activityToStart);
  if (!activity) return null;

  const hideDialog = () => dispatch(riderActivities.startTraining(null));
  if (!isPartnerExpert(activity.trainerId)) return <TrainingMode activity={activity} hideDialog={hideDialog} />;

  const accept = () => {
    NavigationService.navigate('PreCall', { activity });
    hideDialog();
  };
  return <GdprInsurancePopup onAccept={accept} onCancel={hideDialog} />;
};
