export { DeepLinkService } from './DeepLinkService';
