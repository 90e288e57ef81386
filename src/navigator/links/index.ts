export { DeepLinkService } from './DeepLinkService';
export type { DeepLink, DeepLinkMatch } from './deepLink';
export { findMatchingDeepLink } from './findMatchingDeepLink';
export { parseQueryString } from './parseQueryString';
