import type { FeaturesOfInterest } from '@/core/api';
import type { StackParams } from '@/navigator/paramShapes';

export type OnboardingRouteParams = {
  /** Begins at its first screen unless it is told another. */
  OnboardingRiderFlow: StackParams;
  OnboardingAnalyticsInitialSlide: undefined;
  OnboardingAnalyticsFinalSlide: undefined;
  OnboardingQuestionary: undefined;
  OnboardingFeaturesOfInterest: { horseName?: string };
  OnboardingRelatedFeatures: { interests: FeaturesOfInterest; horseName?: string };
  ChangeRiderInterests: undefined;
};
