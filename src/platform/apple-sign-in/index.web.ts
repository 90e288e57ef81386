import { SignInError } from '../sign-in-error';
import { APPLE_CANCELLED, type AppleSignIn } from './contract';

export { APPLE_CANCELLED, type AppleCredential } from './contract';

const ALLOWED_BEFORE = 'appleAllowed:';

/** Apple tells who a person is only once. */
const isFirstTime = (userId: string) => {
  const key = ALLOWED_BEFORE + userId;
  const isFirst = localStorage.getItem(key) === null;
  localStorage.setItem(key, 'yes');
  return isFirst;
};

const nameParts = (name: string) => {
  const [givenName = '', ...rest] = name.split(' ');
  return { givenName, familyName: rest.join(' ') };
};

export const appleSignIn: AppleSignIn = {
  authorize: async () => {
    const { signInWith } = await import('../browser/identities');
    const person = await signInWith('apple');
    if (!person) throw new SignInError(APPLE_CANCELLED, 'Cancelled');
    const { token: authorizationCode, userId: user, email, name } = person;
    if (isFirstTime(user)) return { authorizationCode, user, email, fullName: nameParts(name) };
    return { authorizationCode, user, email: null, fullName: { givenName: null, familyName: null } };
  },
};
