export { constructClipPath } from './constructClipPath';
export { OnboardPopup, type OnboardPopupProps } from './OnboardPopup';
export { type HighlightProps, withOnboardingHighlighting } from './withOnboardingHighlighting';
