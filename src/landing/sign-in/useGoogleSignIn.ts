import { useEffect } from 'react';
import { createLogger } from '@/core/log';
import { settings } from '@/core/settings';
import { googleSignIn } from '@/platform/google-sign-in';
import { codeOf } from '@/platform/sign-in-error';
import { logInWithGoogle } from '@/state/session';
import { type ExternalSignIn, ExternalSignInResult } from '../ExternalSignInResult';
import { SignInMethod } from '../signInMethod';

const logger = createLogger('useGoogleSignIn');

const resultOfFailure = (error: unknown) => {
  const code = codeOf(error);
  if (code === googleSignIn.codes.CANCELLED) return ExternalSignInResult.canceledByUser();
  if (code === googleSignIn.codes.PLAY_SERVICES_NOT_AVAILABLE) {
    logger.warn('Failed Google SSO because no Play services', { code });
    return ExternalSignInResult.error('Landing.HOME.PLAY_SERVICES_NOT_AVAILABLE');
  }
  logger.error('Unexpected Google SSO error', error);
  return ExternalSignInResult.error('Landing.HOME.SIGN_IN_ERROR');
};

const signInWithGoogle: ExternalSignIn = async (role) => {
  try {
    await googleSignIn.hasPlayServices();
    const { idToken, user } = await googleSignIn.signIn();
    // The next sign-in is to ask for an account again.
    await googleSignIn.signOut();
    const profilePrefill = { email: user.email, name: user.name ?? undefined };
    return ExternalSignInResult.success(logInWithGoogle(role, idToken), profilePrefill, SignInMethod.GOOGLE);
  } catch (error) {
    return resultOfFailure(error);
  }
};

export const useGoogleSignIn = () => {
  useEffect(() => {
    googleSignIn.configure({ webClientId: settings.googleOauth2WebClientId, offlineAccess: true });
  }, []);
  return signInWithGoogle;
};
