import type { SignedIn } from '../browser/identities';
import type { FacebookLogin } from './contract';

let current: SignedIn | null = null;

export const facebookLogin: FacebookLogin = {
  initialize: () => undefined,
  logIn: async () => {
    const { signInWith } = await import('../browser/identities');
    current = await signInWith('facebook');
    return { isCancelled: current === null, declinedPermissions: [] };
  },
  authenticationToken: async () => current?.token ?? null,
  currentProfile: async () => current && { userId: current.userId, email: current.email, name: current.name },
  currentAccessToken: async () => current && { accessToken: current.token, userId: current.userId },
  graphMe: async () => (current ? { name: current.name, email: current.email } : {}),
  logOut: () => {
    current = null;
  },
};
