import { useEffect } from 'react';
import { TourStep } from '@/components/coach-marks/TourStep';
import { t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import { analytics } from '@/platform/analytics';

export const TrainerFeedOnboarding = () => {
  useEffect(() => {
    analytics.logEvent('trainer_onboarding_begin');
  }, []);
  return (
    <TourStep
      name="1 (Feed)"
      highlightId="feedTab"
      header={t('Feed.FEED')}
      text={t('Feed.FEED_DESCRIPTION_TRAINER')}
      onNext={() => NavigationService.navigate('ActivityHome')}
    />
  );
};
