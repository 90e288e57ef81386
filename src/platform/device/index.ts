import Constants from 'expo-constants';
import { randomUUID } from 'expo-crypto';
import { getCalendars, getLocales } from 'expo-localization';
import { Dimensions, Platform, StatusBar } from 'react-native';
import type { Device } from './contract';

const { width, height } = Dimensions.get('window');

export const device: Device = {
  os: Platform.OS === 'android' ? 'android' : 'ios',
  androidApiLevel: Platform.OS === 'android' ? Platform.Version : 0,
  osVersion: Platform.Version,
  appVersion: Constants.expoConfig?.version ?? '',
  window: { width, height },
  statusBarHeight: StatusBar.currentHeight ?? 0,
  localeIdentifier: () => {
    const locale = getLocales()[0];
    if (!locale) return null;
    return locale.regionCode ? `${locale.languageCode}-${locale.regionCode}` : locale.languageCode;
  },
  preferredLanguages: () => getLocales().map((locale) => locale.languageTag),
  timeZoneName: () => getCalendars()[0]?.timeZone ?? 'UTC',
  uses24HourClock: () => getCalendars()[0]?.uses24hourClock ?? true,
  countryCode: async () => getLocales()[0]?.regionCode ?? null,
  uuidV4: randomUUID,
};
