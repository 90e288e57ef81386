import { ifLinked } from '../linked/ifLinked';
import { SignInError } from '../sign-in-error';
import type { GoogleSignIn } from './contract';

const service = ifLinked<typeof import('@react-native-google-signin/google-signin')>('RNGoogleSignin', () =>
  require('@react-native-google-signin/google-signin'),
);

const google = () => {
  if (!service) throw new Error('This build has no keys for Google.');
  return service.GoogleSignin;
};

const codes = {
  CANCELLED: service?.statusCodes.SIGN_IN_CANCELLED ?? 'CANCELLED',
  PLAY_SERVICES_NOT_AVAILABLE: service?.statusCodes.PLAY_SERVICES_NOT_AVAILABLE ?? 'PLAY_SERVICES_NOT_AVAILABLE',
};

export const googleSignIn: GoogleSignIn = {
  configure: (options) =>
    service?.GoogleSignin.configure({
      ...options,
      // Without it an iPhone looks for a file of Firebase's, which a build may lack.
      iosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID,
    }),
  hasPlayServices: async () => {
    await google().hasPlayServices({ showPlayServicesUpdateDialog: true });
  },
  signIn: async () => {
    const answer = await google().signIn();
    if (answer.type === 'cancelled') throw new SignInError(codes.CANCELLED, 'Cancelled');
    const { idToken, user } = answer.data;
    if (!idToken) throw new Error('Google gave no ID token.');
    return { idToken, user: { email: user.email, name: user.name } };
  },
  signOut: async () => {
    await google().signOut();
  },
  codes,
};
