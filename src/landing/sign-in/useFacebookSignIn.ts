import { useEffect } from 'react';
import { createLogger } from '@/core/log';
import { isIOS, type UserRole } from '@/core/settings';
import { facebookLogin } from '@/platform/facebook-login';
import { logInWithFacebook } from '@/state/session';
import { type ExternalSignIn, ExternalSignInResult } from '../ExternalSignInResult';
import { SignInMethod } from '../signInMethod';

const logger = createLogger('useFacebookSignIn');

const readLimitedLogin = async (role: UserRole) => {
  const idToken = await facebookLogin.authenticationToken();
  if (!idToken) throw new Error('iOS auth token not available.');
  const profile = await facebookLogin.currentProfile();
  if (!profile) throw new Error('Current profile is missing.');
  return { profile, action: logInWithFacebook(role, profile.userId, { idToken }) };
};

const readClassicLogin = async (role: UserRole) => {
  const token = await facebookLogin.currentAccessToken();
  if (!token) throw new Error('Current access token is missing.');
  const { accessToken, userId } = token;
  const { name, email } = await facebookLogin.graphMe(accessToken);
  return { profile: { userId, name, email }, action: logInWithFacebook(role, userId, { accessToken }) };
};

const signInWithFacebook: ExternalSignIn = async (role) => {
  try {
    const { isCancelled, declinedPermissions } = await facebookLogin.logIn(['email'], 'limited');
    if (isCancelled || declinedPermissions.includes('email')) return ExternalSignInResult.canceledByUser();
    const { profile, action } = await (isIOS ? readLimitedLogin(role) : readClassicLogin(role));
    facebookLogin.logOut();
    const profilePrefill = {
      email: profile.email ?? undefined,
      name: profile.name ?? undefined,
      facebookUserId: profile.userId,
    };
    return ExternalSignInResult.success(action, profilePrefill, SignInMethod.FACEBOOK);
  } catch (error) {
    logger.error('Unexpected Facebook SSO error', error);
    return ExternalSignInResult.error('Landing.HOME.SIGN_IN_ERROR');
  }
};

export const useFacebookSignIn = () => {
  useEffect(() => facebookLogin.initialize(), []);
  return signInWithFacebook;
};
