export { ErrorScreen } from './ErrorScreen';
export { formatProgressData } from './formatProgressData';
export { ListPlaceholder } from './ListPlaceholder';
export { LoadBanner } from './LoadBanner';
export { LoadingScreen } from './LoadingScreen';
export { Screen, type ScreenProps } from './Screen';
export { TovanikActivityIndicator, type TovanikActivityIndicatorProps } from './TovanikActivityIndicator';
export { UploadingProgressIndicator } from './UploadingProgressIndicator';
