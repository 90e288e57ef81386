import { TourStep } from '@/components/coach-marks/TourStep';
import { t } from '@/core/i18n';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { analytics } from '@/platform/analytics';
import { useAppSelector } from '@/state/hooks';
import { isTrainer } from '@/state/profile';

const finish = () => {
  analytics.logEvent('trainer_onboarding_end');
  NavigationShortcuts.feed.home();
};

export const SearchCoachMark = () => {
  const isForTrainer = useAppSelector(isTrainer);
  return (
    <TourStep
      name="4 (Trainers)"
      highlightId="searchTrainersTab"
      header={t('Trainers.SEARCH_TRAINER')}
      text={t(
        isForTrainer ? 'Trainers.SEARCH_TRAINER_DESCRIPTION_TRAINER' : 'Trainers.SEARCH_TRAINER_DESCRIPTION_RIDER',
      )}
      isLast
      onNext={finish}
    />
  );
};
