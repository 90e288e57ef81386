export { AccessTokenManager } from './AccessTokenManager';
export { SIGNED_OUT, TokenStore } from './TokenStore';
