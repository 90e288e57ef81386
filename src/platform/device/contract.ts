export type Device = {
  os: 'ios' | 'android';
  /** 0 where the phone is no Android phone. */
  androidApiLevel: number;
  /** The API level on Android. */
  osVersion: string | number;
  appVersion: string;
  /** The window as it was when the app's code loaded. */
  window: { width: number; height: number };
  statusBarHeight: number;
  localeIdentifier(): string | null;
  preferredLanguages(): string[];
  timeZoneName(): string;
  uses24HourClock(): boolean;
  /** Two-letter code from the phone's settings, null when it tells none. */
  countryCode(): Promise<string | null>;
  uuidV4(): string;
};
