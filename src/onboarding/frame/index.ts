export {
  ONE_LOGGED_EVENT_ACHIEVEMENT_ID,
  OVERALL_RATING_QUESTION_ID,
  STANDARD_DURATION_FOR_LOGGED_EVENT,
} from './firstLoggedEvent';
export { HorseShoeHeader } from './HorseShoeHeader';
export { MeasureTextsProvider, useMeasureTexts } from './MeasureTextsProvider';
export { OnboardingFooter } from './OnboardingFooter';
export { OnboardingPagination } from './OnboardingPagination';
export { OnboardingTitle } from './OnboardingTitle';
export { findContainingLine, useMeasureTextOutline } from './titleOutline';
export { trackOnboardingEvent } from './trackOnboardingEvent';
