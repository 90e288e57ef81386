export { HorseShoeHeader } from './HorseShoeHeader';
export { MeasureTextsProvider, useMeasureTexts } from './MeasureTextsProvider';
export { OnboardingFooter } from './OnboardingFooter';
export { OnboardingPagination } from './OnboardingPagination';
export { OnboardingTitle } from './OnboardingTitle';
export { findContainingLine, useMeasureTextOutline } from './titleOutline';
export { trackOnboardingEvent } from './trackOnboardingEvent';
