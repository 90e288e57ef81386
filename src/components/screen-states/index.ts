export { ErrorScreen } from './ErrorScreen';
export { formatProgressData } from './formatProgressData';
export { ListPlaceholder } from './ListPlaceholder';
export { LoadBanner } from './LoadBanner';
export { LoadingScreen } from './LoadingScreen';
export { Screen } from './Screen';
export { TovanikActivityIndicator } from './TovanikActivityIndicator';
export { UploadingProgressIndicator } from './UploadingProgressIndicator';
