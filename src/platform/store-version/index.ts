import { applicationId } from 'expo-application';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import type { StoreVersion } from './contract';
import { isNewer } from './isNewer';

type Offer = { version: string; storeUrl: string };

const fetchText = async (url: string) => {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The app store answered ${response.status}.`);
  return response.text();
};

const fromAppStore = async (id: string): Promise<Offer> => {
  const country = getLocales()[0]?.regionCode ?? 'US';
  const text = await fetchText(`https://itunes.apple.com/lookup?bundleId=${id}&country=${country}&at=${Date.now()}`);
  const { results }: { results: { version: string; trackViewUrl: string }[] } = JSON.parse(text);
  const [found] = results;
  if (!found) throw new Error('The App Store does not know the app.');
  return { version: found.version, storeUrl: found.trackViewUrl };
};

/** Google Play has no lookup of its own: the version stands in the data of the app's page. */
const fromGooglePlay = async (id: string): Promise<Offer> => {
  const storeUrl = `https://play.google.com/store/apps/details?id=${id}`;
  const version = /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(await fetchText(`${storeUrl}&hl=en`))?.[1];
  if (!version) throw new Error('Google Play names no version of the app.');
  return { version, storeUrl };
};

const offered = () => (Platform.OS === 'ios' ? fromAppStore(applicationId ?? '') : fromGooglePlay(applicationId ?? ''));

export const storeVersion: StoreVersion = {
  check: async ({ currentVersion, reportFailures = false }) => {
    try {
      const { version, storeUrl } = await offered();
      return { isNeeded: isNewer(version, currentVersion), storeUrl };
    } catch (error) {
      if (reportFailures) throw error;
      return { isNeeded: false, storeUrl: '' };
    }
  },
};
