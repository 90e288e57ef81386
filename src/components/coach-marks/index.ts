export { constructClipPath } from './constructClipPath';
export { OnboardPopup } from './OnboardPopup';
export { type HighlightProps, withOnboardingHighlighting } from './withOnboardingHighlighting';
