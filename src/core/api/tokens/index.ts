export { AccessTokenManager } from './AccessTokenManager';
export { type TokenPair, TokenStore } from './TokenStore';
