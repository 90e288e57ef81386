import { Linking } from 'react-native';
import { untilInFront } from '../app-state/whenInFront';
import type { Links } from './contract';

export const links: Links = {
  initialUrl: () => Linking.getInitialURL(),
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
