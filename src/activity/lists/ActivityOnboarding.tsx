import { TourStep } from '@/components/coach-marks/TourStep';
import { t } from '@/core/i18n';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { useAppSelector } from '@/state/hooks';
import { isTrainer } from '@/state/profile';

export const ActivityOnboarding = () => {
  const isForTrainer = useAppSelector(isTrainer);
  return (
    <TourStep
      name="2 (Activity)"
      highlightId="activityTab"
      header={t('Activity.ACTIVITIES')}
      text={t(isForTrainer ? 'Activity.ACTIVITIES_DESCRIPTION_TRAINER' : 'Activity.ACTIVITIES_DESCRIPTION_RIDER')}
      onNext={isForTrainer ? NavigationShortcuts.premiumCRM.home : NavigationShortcuts.trainers.home}
    />
  );
};
