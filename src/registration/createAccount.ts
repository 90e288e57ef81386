import type { NewUser } from '@/core/api';
import { t } from '@/core/i18n/first';
import { createLogger, errorMessage } from '@/core/log';
import { UserRole } from '@/core/settings';
import { completeSignIn } from '@/landing/completeSignIn';
import { SignInMethod } from '@/landing/signInMethod';
import { CredentialsManager } from '@/profile/CredentialsManager';
import { getStore } from '@/state/getStore';
import { registerUser } from '@/state/profile';
import { logInWithPassword, loginFailed } from '@/state/session';

const loggers = {
  [UserRole.RIDER]: createLogger('RiderRegistration'),
  [UserRole.TRAINER]: createLogger('TrainerRegistration'),
};

export type CreationOptions = {
  /** Runs once the new person is signed in, before the app opens for them. */
  uploadPhoto?: () => Promise<void>;
};

/**
 * Registers the person and signs them in, upon which the app opens. "refused": there is no account, and the store's
 * registration knows why. "made": there is one, but the person has to sign in by themselves.
 */
export const createAccount = async (
  user: NewUser,
  { uploadPhoto }: CreationOptions = {},
): Promise<'refused' | 'made' | 'opened'> => {
  const { dispatch } = getStore();
  const logFailure = (error: unknown) =>
    loggers[user.type].error(`Failed to register new ${user.type.toLowerCase()}.`, { message: errorMessage(error) });

  try {
    await dispatch(registerUser(user));
  } catch (error) {
    logFailure(error);
    return 'refused';
  }
  // The sign-in panel would offer those of whoever signed in here before. With an outside service nobody knows them.
  if (!user.signInMethod) await CredentialsManager.saveRoleCredentials(user.type, user);
  let isPhotoWaiting = uploadPhoto !== undefined;
  const onGranted = () => {
    isPhotoWaiting = false;
    return uploadPhoto?.();
  };
  try {
    await completeSignIn(
      logInWithPassword(user.type, user.email, user.password),
      user.signInMethod ?? SignInMethod.PASSWORD,
      { isNewAccount: true, onGranted },
    );
    return 'opened';
  } catch (error) {
    logFailure(error);
    // The sign-in panel shows it.
    dispatch(
      loginFailed(
        t(isPhotoWaiting ? 'Registration.ACCOUNT_MADE_WITHOUT_PHOTO' : 'Registration.ACCOUNT_MADE_BUT_NOT_SIGNED_IN'),
      ),
    );
    return 'made';
  }
};
