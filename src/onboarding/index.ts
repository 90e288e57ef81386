export { openOnboardingForNewRider } from './openOnboardingForNewRider';
