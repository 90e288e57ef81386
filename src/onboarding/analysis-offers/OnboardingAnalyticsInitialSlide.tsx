import { useRef } from 'react';
import { AnalysisCreator } from '@/analysis/AnalysisCreator';
import { useSavedChanges } from '@/components/inputs/useSavedChanges';
import { TrackingMode } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { NavigationService } from '@/navigator/NavigationService';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { useAppDispatch } from '@/state/hooks';
import { markOnboardingPassed } from '@/state/profile';
import { askToQuitOnboarding } from '../frame/askToQuitOnboarding';
import { OnboardingAnalysisVideos } from './OnboardingAnalysisVideos';
import { OnboardingAnalyticsSlide } from './OnboardingAnalyticsSlide';

const TAG = 'OnboardingAnalyticsInitialSlide';
const video = OnboardingAnalysisVideos.VELOR_ONBOARDING_FIRST_VIDEO;

export default function OnboardingAnalyticsInitialSlide() {
  const dispatch = useAppDispatch();
  const isSafeToLeave = useRef(false);
  useSavedChanges({ checkIfSafeToLeave: () => isSafeToLeave.current, checkIfUserWantsToLeave: askToQuitOnboarding });

  const start = () => {
    const onCleanupNavigationHack = () => {
      isSafeToLeave.current = true;
      NavigationShortcuts.feed.home();
    };
    AnalysisCreator.startAnalysis({ trackingMode: TrackingMode.RIDER, onCleanupNavigationHack }).catch(
      logUnhandled(TAG),
    );
    trackMarnfeldEvent('onboarding_init_start');
  };
  const close = () => {
    NavigationShortcuts.feed.home();
    dispatch(markOnboardingPassed()).catch(logUnhandled(TAG));
    trackMarnfeldEvent('onboarding_init_close');
  };
  const skip = () => {
    isSafeToLeave.current = true;
    NavigationService.navigate('OnboardingQuestionary');
    trackMarnfeldEvent('onboarding_init_skip');
  };

  return (
    <OnboardingAnalyticsSlide
      videoUrl={video.URL}
      videoBlurhash={video.BLURHASH}
      titleText={t('Marnfeld.ONBOARDING.INITIAL.TITLE')}
      startText={t('Marnfeld.ONBOARDING.INITIAL.START')}
      skipText={t('Marnfeld.ONBOARDING.INITIAL.SKIP')}
      onStart={start}
      onClose={close}
      onSkip={skip}
    />
  );
}
