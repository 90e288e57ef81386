import { useState } from 'react';
import { OnboardPopup } from '@/components/coach-marks/OnboardPopup';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { attribution } from '@/platform/attribution';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getProfileLoaded, hasPassedOnboarding, isTrainer, markOnboardingCompleted } from '@/state/profile';

/** The second step of the tour that a new person gets. */
export const ActivityOnboarding = () => {
  const dispatch = useAppDispatch();
  const isNew = useAppSelector((state) => getProfileLoaded(state) && !hasPassedOnboarding(state));
  const isForTrainer = useAppSelector(isTrainer);
  const [isVisible, setIsVisible] = useState(true);
  if (!isNew || !isVisible) return null;

  const goOn = () => {
    attribution.logEvent('Onboarding step 2 (Activity) next');
    setIsVisible(false);
    if (isForTrainer) NavigationShortcuts.premiumCRM.home();
    else NavigationShortcuts.trainers.home();
  };
  const endTour = () => {
    attribution.logEvent('Onboarding step 2 (Activity) cancel');
    dispatch(markOnboardingCompleted()).catch(logUnhandled('Activity'));
    setIsVisible(false);
  };

  return (
    <OnboardPopup
      highlightId="activityTab"
      headerLabel={t('Activity.ACTIVITIES')}
      mainTextLabel={t(
        isForTrainer ? 'Activity.ACTIVITIES_DESCRIPTION_TRAINER' : 'Activity.ACTIVITIES_DESCRIPTION_RIDER',
      )}
      nextLabel={t('General.NEXT')}
      onPressNext={goOn}
      onPressCancel={endTour}
    />
  );
};
