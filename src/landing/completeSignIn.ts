import { t } from '@/core/i18n';
import { analytics } from '@/platform/analytics';
import { getStore } from '@/state/getStore';
import { BootstrapService, loginFailed, type SignInAction } from '@/state/session';
import type { SignInMethod } from './signInMethod';

type Options = {
  /** The account was made a moment ago: a sign-up is counted in place of a login, even if the sign-in then fails. */
  isNewAccount?: boolean;
  /** Runs between the accepted grant and the loading of the person's data. */
  onGranted?: () => void | Promise<void>;
};

/** From the grant to the tabs. Fails as the step that failed does; `login.error` then holds a text for the person. */
export const completeSignIn = async (
  action: SignInAction,
  method: SignInMethod,
  { isNewAccount = false, onGranted }: Options = {},
) => {
  const { dispatch } = getStore();
  if (isNewAccount) analytics.logSignUp(method);
  await dispatch(action);
  if (!isNewAccount) analytics.logLogin(method);
  try {
    await onGranted?.();
    await BootstrapService.loadDataAfterLogin();
  } catch (error) {
    // The grant left the session "signing in": without this it would stay so for ever.
    dispatch(loginFailed(t('General.UNEXPECTED_ERROR')));
    throw error;
  }
};
