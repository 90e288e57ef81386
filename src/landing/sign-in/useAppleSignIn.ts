import { getAppleSsoData, postAppleSsoData } from '@/core/api';
import { createLogger } from '@/core/log';
import type { UserRole } from '@/core/settings';
import { APPLE_CANCELLED, type AppleCredential, appleSignIn } from '@/platform/apple-sign-in';
import { codeOf } from '@/platform/sign-in-error';
import { logInWithApple } from '@/state/session';
import { type ExternalSignIn, ExternalSignInResult, type ProfilePrefill } from '../ExternalSignInResult';
import { SignInMethod } from '../signInMethod';

const logger = createLogger('useAppleSignIn');

/** Apple tells name and e-mail only once, so the server keeps them for a registration that comes later. */
const readProfile = async ({ user: appleId, email, fullName }: AppleCredential): Promise<ProfilePrefill> => {
  if (!email) {
    const { user } = await getAppleSsoData(appleId);
    return user ? { email: user.email, name: user.fullName } : { email: '', name: '', isProfileDataLost: true };
  }
  const name = [fullName.givenName, fullName.familyName].filter(Boolean).join(' ');
  const record = { appleId, fullName: name, email };
  postAppleSsoData(record).catch((error: Error) => {
    logger.error('Failed to save SSO data', { message: error.message, ...record });
  });
  return { email, name };
};

const signInWithApple: ExternalSignIn = async (role: UserRole) => {
  try {
    const credential = await appleSignIn.authorize({ operation: 'login', scopes: ['fullName', 'email'] });
    const profilePrefill = await readProfile(credential);
    const action = logInWithApple(role, credential.authorizationCode);
    return ExternalSignInResult.success(action, profilePrefill, SignInMethod.APPLE);
  } catch (error) {
    if (codeOf(error) === APPLE_CANCELLED) {
      logger.info('Canceled by user');
      return ExternalSignInResult.canceledByUser();
    }
    logger.error('Unexpected Apple SSO error', error);
    return ExternalSignInResult.error('Landing.HOME.SIGN_IN_ERROR');
  }
};

export const useAppleSignIn = () => signInWithApple;
