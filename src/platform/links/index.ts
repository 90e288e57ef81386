import { Linking, Platform } from 'react-native';
import { untilInFront } from '../app-state/whenInFront';
import type { Links } from './contract';

let isLaunchLinkRead = false;

export const links: Links = {
  initialUrl: async () => {
    // An iPhone that has closed the app's window in the background hands the next one the link of the first again.
    if (isLaunchLinkRead && Platform.OS === 'ios') return null;
    isLaunchLinkRead = true;
    return Linking.getInitialURL();
  },
  onUrl: (listener) => {
    const subscription = Linking.addEventListener('url', listener);
    return () => subscription.remove();
  },
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => {
    // An address may come while the person looks at another app, from where an iPhone lets nobody open one.
    await untilInFront();
    await Linking.openURL(url);
  },
  openAppSettings: () => Linking.openSettings(),
};
