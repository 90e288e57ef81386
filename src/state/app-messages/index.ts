export { getHeaderBanner, getShowBanner, hideAppBanner, loadAppHeaderBanner } from './appHeader';
export {
  type Bounds,
  getHighlightedElementBounds,
  getHighlightedElementId,
  getHighlightedElementOptions,
  type HighlightOptions,
  highlightOnboardingView,
  measuredHighlightedViewBounds,
} from './onboardPopup';
export { getUpdateAppMessageClosed, hideUpdateAppMessage } from './updateAppMessage';
