export { ErrorScreen, type ErrorScreenProps } from './ErrorScreen';
export { LoadingScreen, type LoadingScreenProps } from './LoadingScreen';
export { TovanikActivityIndicator, type TovanikActivityIndicatorProps } from './TovanikActivityIndicator';
