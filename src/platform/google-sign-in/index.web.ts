import { SignInError } from '../sign-in-error';
import type { GoogleSignIn } from './contract';

const codes = { CANCELLED: 'SIGN_IN_CANCELLED', PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE' };

export const googleSignIn: GoogleSignIn = {
  configure: () => undefined,
  hasPlayServices: async () => undefined,
  signIn: async () => {
    const { signInWith } = await import('../browser/identities');
    const person = await signInWith('google');
    if (!person) throw new SignInError(codes.CANCELLED, 'Cancelled');
    return { idToken: person.token, user: { email: person.email, name: person.name } };
  },
  signOut: async () => undefined,
  codes,
};
