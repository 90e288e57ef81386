import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n/first';
import { logInfo } from '@/core/log';
import { analytics } from '@/platform/analytics';
import { getStore } from '@/state/getStore';
import { BootstrapService, endUnfinishedSignIn, getIsSignedIn, loginFailed, type SignInAction } from '@/state/session';
import type { SignInMethod } from './signInMethod';

type Options = {
  /** The account was made a moment ago: a sign-up is counted in place of a login, even if the sign-in then fails. */
  isNewAccount?: boolean;
  /** Runs between the accepted grant and the loading of the person's data. */
  onGranted?: () => void | Promise<void>;
};

let attempts = 0;

/**
 * From the grant to the tabs. Fails as the step that failed does; `login.error` then holds a text for the person.
 * Once somebody else is signing in or signed in, its failure concerns nobody.
 */
export const completeSignIn = async (
  action: SignInAction,
  method: SignInMethod,
  { isNewAccount = false, onGranted }: Options = {},
) => {
  const { dispatch, getState } = getStore();
  attempts += 1;
  const attempt = attempts;
  if (isNewAccount) analytics.logSignUp(method);
  dispatch(endUnfinishedSignIn());
  await dispatch(action);
  if (!isNewAccount) analytics.logLogin(method);
  const isSamePerson = TokenStore.rememberSignIn();
  try {
    await onGranted?.();
    if (isSamePerson()) await BootstrapService.loadDataAfterLogin();
  } catch (error) {
    if (attempt !== attempts || getIsSignedIn(getState())) {
      logInfo('SignIn', 'An overtaken sign-in failed', { error });
      return;
    }
    // The grant left the session "signing in": without this it would stay so for ever.
    dispatch(loginFailed(t('General.UNEXPECTED_ERROR')));
    throw error;
  }
};
