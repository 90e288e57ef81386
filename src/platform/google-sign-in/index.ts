import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import { SignInError } from '../sign-in-error';
import type { GoogleSignIn } from './contract';

export type { GoogleIdentity, GoogleSignIn } from './contract';

const codes = {
  CANCELLED: statusCodes.SIGN_IN_CANCELLED,
  PLAY_SERVICES_NOT_AVAILABLE: statusCodes.PLAY_SERVICES_NOT_AVAILABLE,
};

export const googleSignIn: GoogleSignIn = {
  configure: (options) => GoogleSignin.configure(options),
  hasPlayServices: async () => {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
  },
  signIn: async () => {
    const answer = await GoogleSignin.signIn();
    if (answer.type === 'cancelled') throw new SignInError(codes.CANCELLED, 'Cancelled');
    const { idToken, user } = answer.data;
    if (!idToken) throw new Error('Google gave no ID token.');
    return { idToken, user: { email: user.email, name: user.name } };
  },
  signOut: async () => {
    await GoogleSignin.signOut();
  },
  codes,
};
