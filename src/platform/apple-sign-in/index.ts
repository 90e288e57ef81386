import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { codeOf, SignInError } from '../sign-in-error';
import { APPLE_CANCELLED, type AppleSignIn } from './contract';

export { APPLE_CANCELLED, type AppleCredential } from './contract';

const SCOPES = { fullName: AppleAuthenticationScope.FULL_NAME, email: AppleAuthenticationScope.EMAIL };

export const appleSignIn: AppleSignIn = {
  authorize: async ({ scopes }) => {
    const credential = await signInAsync({ requestedScopes: scopes.map((scope) => SCOPES[scope]) }).catch((error) => {
      throw codeOf(error) === 'ERR_REQUEST_CANCELED' ? new SignInError(APPLE_CANCELLED, 'Cancelled') : error;
    });
    const { authorizationCode, email, fullName, user } = credential;
    if (!authorizationCode) throw new Error('Apple gave no authorization code.');
    const { givenName = null, familyName = null } = fullName ?? {};
    return { authorizationCode, email, fullName: { givenName, familyName }, user };
  },
};
