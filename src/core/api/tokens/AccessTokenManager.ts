import { createLogger, logUnhandled } from '@/core/log';
import { inOneWindow } from '@/platform/one-window';
import { connectTokenRenewal } from '../client';
import { renewAuthToken } from '../endpoints/token';
import { failureText } from '../types';
import { SIGNED_OUT, TokenStore } from './TokenStore';

const TAG = 'AccessTokenManager';
const logger = createLogger(TAG);

/** The renewals under way, by the refresh token that each uses: the phone's next person waits for none of them. */
const pendingRenewals = new Map<string, Promise<void>>();
let onInvalidGrant: (() => void) | undefined;

const isRefusal = (error: unknown) => failureText(error) === 'invalid_grant';

/** Each renewal ends the token before it, which another window of the browser may hold. */
const renewPair = (refreshToken: string) => {
  const signIn = TokenStore.getSignIn();
  return inOneWindow(`token renewal ${signIn}`, async () => {
    const stored = await TokenStore.readStoredRefreshToken(signIn).catch(logUnhandled(TAG));
    const { data } = await renewAuthToken(stored || refreshToken);
    // Who has signed out or in meanwhile must not get the former person's tokens back.
    if (TokenStore.getSignIn() !== signIn) throw new Error(SIGNED_OUT);
    await TokenStore.renewTokens({ accessToken: data.access_token, refreshToken: data.refresh_token });
  });
};

const shareRenewal = (refreshToken: string, renew: () => Promise<void>) => {
  const renewal = pendingRenewals.get(refreshToken) ?? renew().finally(() => pendingRenewals.delete(refreshToken));
  pendingRenewals.set(refreshToken, renewal);
  return renewal;
};

const renewAfterRefusal = async (refreshToken: string, versionOfFailedRequest: number, currentVersion: number) => {
  logger.trace('Calling API to refresh tokens');
  try {
    await renewPair(refreshToken);
  } catch (error) {
    if (!isRefusal(error)) {
      logger.error('Unhandled exception when refreshing access token', error);
    } else if (TokenStore.getTokens().refreshToken === refreshToken) {
      logger.warn('Invalid grant when refreshing access token', {
        tokenVersionOfFailedRequest: versionOfFailedRequest,
        currentVersion,
      });
      onInvalidGrant?.();
    }
    throw error;
  }
};

export const AccessTokenManager = {
  /** Fails when another try may still bring the access token without which the start can't go on. */
  async initialize(callbacks: { onInvalidGrant: () => void }) {
    onInvalidGrant = callbacks.onInvalidGrant;
    connectTokenRenewal(AccessTokenManager.refresh);
    const { refreshToken } = TokenStore.getTokens();
    if (!refreshToken) return;
    try {
      await shareRenewal(refreshToken, () => renewPair(refreshToken));
    } catch (error) {
      logger.warn('Failed to renew access token with refresh token from disk', error);
      if (!isRefusal(error) && !TokenStore.isAuthenticated()) throw error;
    }
  },

  /** Without a version the pair is renewed whatever its age. */
  async refresh(versionOfFailedRequest?: number) {
    const currentVersion = TokenStore.getConcurrencyVersion();
    if (versionOfFailedRequest !== undefined && versionOfFailedRequest < currentVersion) return;
    const { refreshToken } = TokenStore.getTokens();
    if (!refreshToken) {
      logger.info('No refresh token, not signed in');
      throw new Error('E_NOT_SIGNED_IN');
    }
    await shareRenewal(refreshToken, () =>
      renewAfterRefusal(refreshToken, versionOfFailedRequest ?? currentVersion, currentVersion),
    );
  },
};
