import { getRiderOnboardingInfo } from '@/core/api';
import { createLogger, errorMessage } from '@/core/log';
import { NavigationService } from '@/navigator/NavigationService';

const logger = createLogger('RiderFeed');

/** Opens the onboarding as long as the server says that the rider hasn't passed it. True for one who has. */
export const openOnboardingForNewRider = async (): Promise<boolean> => {
  try {
    const { hasPassedOnboardingQuestionary, skipKorvaneAnalyticsSlide } = await getRiderOnboardingInfo();
    if (hasPassedOnboardingQuestionary) return true;
    NavigationService.navigate(
      'OnboardingRiderFlow',
      skipKorvaneAnalyticsSlide ? { screen: 'OnboardingQuestionary' } : undefined,
    );
  } catch (error) {
    logger.error('Error during choosing starting screen', { message: errorMessage(error) });
  }
  return false;
};
