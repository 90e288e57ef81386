import { useState } from 'react';
import { OnboardPopup } from '@/components/coach-marks/OnboardPopup';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getProfileLoaded, hasPassedOnboarding, isTrainer, markOnboardingCompleted } from '@/state/profile';

/** The last step of the tour that a new person gets. */
export const SearchCoachMark = () => {
  const dispatch = useAppDispatch();
  const isNew = useAppSelector((state) => getProfileLoaded(state) && !hasPassedOnboarding(state));
  const isForTrainer = useAppSelector(isTrainer);
  const [showSearchOnboardPopup, setShowPopup] = useState(true);
  if (!isNew || !showSearchOnboardPopup) return null;

  const endTour = (how: 'next' | 'cancel') => {
    attribution.logEvent(`Onboarding step 4 (Trainers) ${how}`);
    setShowPopup(false);
    dispatch(markOnboardingCompleted()).catch(logUnhandled('TrainersHome'));
  };
  const finish = () => {
    endTour('next');
    analytics.logEvent('trainer_onboarding_end');
    NavigationShortcuts.feed.home();
  };

  return (
    <OnboardPopup
      highlightId="searchTrainersTab"
      headerLabel={t('Trainers.SEARCH_TRAINER')}
      mainTextLabel={t(
        isForTrainer ? 'Trainers.SEARCH_TRAINER_DESCRIPTION_TRAINER' : 'Trainers.SEARCH_TRAINER_DESCRIPTION_RIDER',
      )}
      nextLabel={t('General.NEXT')}
      onPressNext={finish}
      onPressCancel={() => endTour('cancel')}
    />
  );
};
