import { screenTransitionBottomToTop } from '@/components/hooks/screenTransition';
import type { StackTable } from '@/navigator/route';

const options = { gestureEnabled: false };

/** What a new rider is led through once, on top of the feed. */
export const onboardingRoutes: StackTable = {
  hasTabBar: false,
  routes: [
    {
      name: 'OnboardingAnalyticsInitialSlide',
      load: () => import('./analysis-offers/OnboardingAnalyticsInitialSlide'),
      options,
    },
    { name: 'OnboardingQuestionary', load: () => import('./questionnaire/OnboardingQuestionary'), options },
    { name: 'OnboardingFeaturesOfInterest', load: () => import('./interests/OnboardingFeaturesOfInterest'), options },
    { name: 'OnboardingRelatedFeatures', load: () => import('./interests/OnboardingRelatedFeatures'), options },
    {
      name: 'OnboardingAnalyticsFinalSlide',
      load: () => import('./analysis-offers/OnboardingAnalyticsFinalSlide'),
      options: { ...options, ...screenTransitionBottomToTop() },
    },
    {
      name: 'HorseDisciplineSelect',
      load: () => import('@/components/searchable-list/HorseDisciplineSelect'),
      options,
    },
  ],
};
