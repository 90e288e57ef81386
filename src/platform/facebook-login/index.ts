import { AccessToken, AuthenticationToken, LoginManager, Profile, Settings } from 'react-native-fbsdk-next';
import type { FacebookLogin } from './contract';

export type { FacebookLogin, FacebookProfile } from './contract';

const GRAPH_ADDRESS = 'https://graph.facebook.com/me';

export const facebookLogin: FacebookLogin = {
  initialize: () => Settings.initializeSDK(),
  logIn: async (permissions, tracking) => {
    const { isCancelled, declinedPermissions = [] } = await LoginManager.logInWithPermissions(permissions, tracking);
    return { isCancelled, declinedPermissions };
  },
  authenticationToken: async () => (await AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken ?? null,
  currentProfile: async () => {
    const profile = await Profile.getCurrentProfile();
    if (!profile?.userID) return null;
    return { userId: profile.userID, email: profile.email ?? null, name: profile.name ?? null };
  },
  currentAccessToken: async () => {
    const token = await AccessToken.getCurrentAccessToken();
    return token && { accessToken: token.accessToken, userId: token.userID };
  },
  graphMe: async (accessToken) => {
    const query = new URLSearchParams({ fields: 'name,email', access_token: accessToken });
    // The address holds the token: no error of the request itself may get out.
    const response = await fetch(`${GRAPH_ADDRESS}?${query}`).catch(() => null);
    if (!response?.ok) throw new Error(`Facebook did not tell who signed in (${response?.status ?? 'no answer'}).`);
    return response.json();
  },
  logOut: () => LoginManager.logOut(),
};
