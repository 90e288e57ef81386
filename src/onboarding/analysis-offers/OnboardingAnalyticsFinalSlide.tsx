import { AnalysisCreator } from '@/analysis/AnalysisCreator';
import { TrackingMode } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { OnboardingAnalysisVideos } from './OnboardingAnalysisVideos';
import { OnboardingAnalyticsSlide } from './OnboardingAnalyticsSlide';

const video = OnboardingAnalysisVideos.VELOR_ONBOARDING_LAST_VIDEO;

const start = () => {
  AnalysisCreator.startAnalysis({
    trackingMode: TrackingMode.RIDER,
    onCleanupNavigationHack: NavigationShortcuts.feed.home,
  }).catch(logUnhandled('OnboardingAnalyticsFinalSlide'));
  trackMarnfeldEvent('onboarding_final_start');
};

const leave = (event: string) => () => {
  NavigationShortcuts.feed.home();
  trackMarnfeldEvent(event);
};

export default function OnboardingAnalyticsFinalSlide() {
  return (
    <OnboardingAnalyticsSlide
      videoUrl={video.URL}
      videoBlurhash={video.BLURHASH}
      titleText={t('Marnfeld.ONBOARDING.FINAL.TITLE')}
      startText={t('Marnfeld.ONBOARDING.FINAL.START')}
      skipText={t('Marnfeld.ONBOARDING.FINAL.SKIP')}
      onStart={start}
      onClose={leave('onboarding_final_close')}
      onSkip={leave('onboarding_final_skip')}
    />
  );
}
