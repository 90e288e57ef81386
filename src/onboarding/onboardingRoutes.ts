import type { StackTable } from '@/navigator';
import { notBuilt } from '@/navigator/routes/notBuilt';

const options = { gestureEnabled: false };

/** What a new rider is led through once, on top of the feed. */
export const onboardingRoutes: StackTable = {
  hasTabBar: false,
  routes: [
    { name: 'OnboardingQuestionary', load: () => import('./questionnaire/OnboardingQuestionary'), options },
    { name: 'OnboardingFeaturesOfInterest', load: notBuilt, options },
    { name: 'OnboardingRelatedFeatures', load: notBuilt, options },
    {
      name: 'HorseDisciplineSelect',
      load: () => import('@/components/searchable-list/HorseDisciplineSelect'),
      options,
    },
  ],
};
