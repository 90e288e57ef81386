import { takeLatest } from 'redux-saga/effects';
import { type ApiResponse, failureStatus, failureText, type TokenAnswer } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n';
import { apiRequest, type Deferred, isolated, putAction, waitFor } from '@/core/store';
import { cleanupDataAfterLogout } from './cleanupDataAfterLogout';
import { LOGIN, LOGOUT, loginFailed, type SignInAction } from './login';

type Attempt = { response: ApiResponse<TokenAnswer> } | { error: unknown };

const settle = (grant: Promise<ApiResponse<TokenAnswer>>): Promise<Attempt> =>
  grant.then(
    (response) => ({ response }),
    (error: unknown) => ({ error }),
  );

const succeeds = async (grant: SignInAction['retryOpenIdConnectRequestWithOtherRole']) => {
  if (!grant) return false;
  return 'response' in (await settle(grant()));
};

function* explainRefusal(action: SignInAction, error: unknown): Generator<unknown, string, never> {
  if (failureStatus(error) !== 400) return failureText(error, 'error_description') || t('General.SERVER_ERROR');
  const isOtherRole = yield* waitFor(() => succeeds(action.retryOpenIdConnectRequestWithOtherRole));
  return t(isOtherRole ? 'General.WRONG_ROLE_OR_EMAIL' : 'Landing.LOGIN.LOGIN_ERROR');
}

function* signIn(action: SignInAction & { deferred: Deferred<void> }): Generator<unknown, void, never> {
  const grant = yield* putAction<Promise<ApiResponse<TokenAnswer>>>(apiRequest([], action.postOpenIdConnectRequest));
  const attempt = yield* waitFor(() => settle(grant));
  if ('error' in attempt) {
    yield* putAction(loginFailed(yield* explainRefusal(action, attempt.error)));
    action.deferred.reject(attempt.error);
    return;
  }
  const { access_token: accessToken, refresh_token: refreshToken } = attempt.response.data;
  TokenStore.setTokens({ accessToken, refreshToken });
  action.deferred.resolve();
}

const signOut = () => {
  TokenStore.clearTokens();
  cleanupDataAfterLogout();
};

export function* signInAndOut() {
  yield takeLatest(LOGIN, isolated(signIn));
  yield takeLatest(LOGOUT, isolated(signOut));
}
