export { ErrorScreen, type ErrorScreenProps } from './ErrorScreen';
export { formatProgressData } from './formatProgressData';
export { ListPlaceholder, type ListPlaceholderProps } from './ListPlaceholder';
export { LoadBanner } from './LoadBanner';
export { LoadingScreen, type LoadingScreenProps } from './LoadingScreen';
export { Screen, type ScreenProps } from './Screen';
export { TovanikActivityIndicator, type TovanikActivityIndicatorProps } from './TovanikActivityIndicator';
export { UploadingProgressIndicator, type UploadingProgressIndicatorProps } from './UploadingProgressIndicator';
