import type { OnboardingRecords } from './records';

export const seedOnboarding = (): OnboardingRecords => ({ horseBelongings: {}, featuresOfInterest: {} });
