import { ifLinked } from '../linked/ifLinked';
import type { FacebookLogin } from './contract';

const GRAPH_ADDRESS = 'https://graph.facebook.com/me';

const service = ifLinked<typeof import('react-native-fbsdk-next')>('FBSettings', () =>
  require('react-native-fbsdk-next'),
);

const facebook = () => {
  if (!service) throw new Error('This build has no keys for Facebook.');
  return service;
};

export const facebookLogin: FacebookLogin = {
  initialize: () => service?.Settings.initializeSDK(),
  logIn: async (permissions, tracking) => {
    const { isCancelled, declinedPermissions = [] } = await facebook().LoginManager.logInWithPermissions(
      permissions,
      tracking,
    );
    return { isCancelled, declinedPermissions };
  },
  authenticationToken: async () =>
    (await facebook().AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken ?? null,
  currentProfile: async () => {
    const profile = await facebook().Profile.getCurrentProfile();
    if (!profile?.userID) return null;
    return { userId: profile.userID, email: profile.email ?? null, name: profile.name ?? null };
  },
  currentAccessToken: async () => {
    const token = await facebook().AccessToken.getCurrentAccessToken();
    return token && { accessToken: token.accessToken, userId: token.userID };
  },
  graphMe: async (accessToken) => {
    const query = new URLSearchParams({ fields: 'name,email', access_token: accessToken });
    // The address holds the token: no error of the request itself may get out.
    const response = await fetch(`${GRAPH_ADDRESS}?${query}`).catch(() => null);
    if (!response?.ok) throw new Error(`Facebook did not tell who signed in (${response?.status ?? 'no answer'}).`);
    return response.json();
  },
  logOut: () => facebook().LoginManager.logOut(),
};
