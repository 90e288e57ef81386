import { useState } from 'react';
import { type FeaturesOfInterest, postFeaturesOfInterest } from '@/core/api';
import { createLogger, errorMessage } from '@/core/log';
import { apiRequest } from '@/core/store';
import type { ScreenProps } from '@/navigator/routeParams';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { hasPassedOnboardingQuestionary, markOnboardingPassed } from '@/state/profile';
import { trackOnboardingEvent } from '../frame/trackOnboardingEvent';
import { type InterestName, noInterests } from './interestCards';

const logger = createLogger('OnboardingFeaturesOfInterest');

/** What the rider marks, and the three ways on from there. */
export const useFeaturesOfInterest = ({ navigation, route }: ScreenProps<'OnboardingFeaturesOfInterest'>) => {
  const [interests, setInterests] = useState<FeaturesOfInterest>(noInterests);
  const hasPassed = useAppSelector(hasPassedOnboardingQuestionary);
  const dispatch = useAppDispatch();

  const markPassed = async () => {
    if (!hasPassed) await dispatch(markOnboardingPassed());
  };

  const showRelatedFeatures = () =>
    navigation.replace('OnboardingRelatedFeatures', { interests, horseName: route.params?.horseName });

  const save = async () => {
    await dispatch(apiRequest([], () => postFeaturesOfInterest(interests)));
    await markPassed();
  };

  return {
    interests,
    onMark: (name: InterestName) => setInterests((current) => ({ ...current, [name]: !current[name] })),
    onSave: () => {
      showRelatedFeatures();
      trackOnboardingEvent('features_of_interest_next');
      save().catch((error) =>
        logger.error('Unhandled error during saving features of interest.', { message: errorMessage(error) }),
      );
    },
    onSkip: () => {
      showRelatedFeatures();
      trackOnboardingEvent('features_of_interest_skip');
    },
    onClose: () => {
      NavigationShortcuts.feed.home();
      markPassed().catch((error) =>
        logger.error('Error during quit the onboarding interests.', { message: errorMessage(error) }),
      );
      trackOnboardingEvent('features_of_interest_close');
    },
  };
};
