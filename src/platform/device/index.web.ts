import { Dimensions } from 'react-native';
import { expo } from '../../../app.json';
import type { Device } from './contract';

const OS_KEY = 'posesAs';

/** A browser poses as a phone: iOS, unless the address asked for Android; the answer holds until asked anew. */
const posedOs = (): Device['os'] => {
  const asked = new URLSearchParams(window.location.search).get('os');
  if (asked === 'android' || asked === 'ios') localStorage.setItem(OS_KEY, asked);
  return localStorage.getItem(OS_KEY) === 'android' ? 'android' : 'ios';
};

const os = posedOs();
const { width, height } = Dimensions.get('window');

/** The first look at `Intl` costs a slow phone a sixth of a second, at the start of all moments. */
const timeZoneName = () =>
  'Temporal' in globalThis ? Temporal.Now.timeZoneId() : Intl.DateTimeFormat().resolvedOptions().timeZone;

export const device: Device = {
  os,
  androidApiLevel: os === 'android' ? 34 : 0,
  osVersion: os === 'android' ? 34 : '18.0',
  appVersion: expo.version,
  window: { width, height },
  statusBarHeight: 0,
  localeIdentifier: () => navigator.language || null,
  preferredLanguages: () => [...navigator.languages],
  timeZoneName,
  uses24HourClock: () => !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12,
  countryCode: async () => new Intl.Locale(navigator.language).region ?? null,
  uuidV4: () => crypto.randomUUID(),
};
