import { takeLatest } from 'redux-saga/effects';
import { failureStatus, failureText } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n/first';
import { askServer, type Deferred, isolated, putAction, waitFor } from '@/core/store';
import { cleanupDataAfterLogout } from './cleanupDataAfterLogout';
import { LOGIN, LOGOUT, loginFailed, type SignInAction } from './login';

const succeeds = async (grant: SignInAction['retryOpenIdConnectRequestWithOtherRole']) => {
  try {
    return Boolean(await grant?.());
  } catch {
    return false;
  }
};

function* explainRefusal(action: SignInAction, error: unknown): Generator<unknown, string, never> {
  if (failureStatus(error) !== 400) return failureText(error, 'error_description') || t('General.SERVER_ERROR');
  const isOtherRole = yield* waitFor(() => succeeds(action.retryOpenIdConnectRequestWithOtherRole));
  return t(isOtherRole ? 'General.WRONG_ROLE_OR_EMAIL' : 'Landing.LOGIN.LOGIN_ERROR');
}

function* signIn(action: SignInAction & { deferred: Deferred<void> }): Generator<unknown, void, never> {
  try {
    const { data } = yield* askServer(action.postOpenIdConnectRequest);
    TokenStore.setTokens({ accessToken: data.access_token, refreshToken: data.refresh_token });
    action.deferred.resolve();
  } catch (error) {
    yield* putAction(loginFailed(yield* explainRefusal(action, error)));
    action.deferred.reject(error);
  }
}

const signOut = ({ wasRevoked }: { type: string; wasRevoked?: boolean }) => {
  TokenStore.clearTokens();
  cleanupDataAfterLogout(wasRevoked);
};

export function* signInAndOut() {
  yield takeLatest(LOGIN, isolated(signIn));
  yield takeLatest(LOGOUT, isolated(signOut));
}
