export { type TrackEvent, TrackEventContext, useLoadAndQuitEvents, useTrackEvent } from './screenEvents';
export {
  scrollDisabledByPanResponder,
  useScrollDisabledByPanResponderAndroid,
  useScrollDisabledByPanResponderIos,
  useScrollEnabledByPanResponder,
} from './scrollLock';
export { UseScrollToTop } from './UseScrollToTop';
export { useCloseScreen } from './useCloseScreen';
export { NavigationEvents, useFocusBlur } from './useFocusBlur';
export { useImmediateFeedbackState } from './useImmediateFeedbackState';
export { useInterval } from './useInterval';
export { useIsMounted } from './useIsMounted';
export { useLeavingRows } from './useLeavingRows';
export { useObservableValue } from './useObservableValue';
export { useOneAtATime } from './useOneAtATime';
export { usePortraitOrientation } from './usePortraitOrientation';
export { useThrottledCallback } from './useThrottledCallback';
