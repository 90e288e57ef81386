export { AccessTokenManager } from './AccessTokenManager';
export { TokenStore } from './TokenStore';
