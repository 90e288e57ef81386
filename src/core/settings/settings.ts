import { i18n } from '@/core/i18n/locale';
import { pageOrigin } from '@/platform/page-origin';
import { isIOS } from './platform';

// The bundler puts in the value only where `process.env.NAME` stands in full.
const apiUrl = process.env.EXPO_PUBLIC_API_URL || pageOrigin || 'https://api.tovanik.com';
const overTheAirKey = isIOS ? process.env.EXPO_PUBLIC_CODE_PUSH_KEY_IOS : process.env.EXPO_PUBLIC_CODE_PUSH_KEY_ANDROID;

export const settings = {
  apiUrl,
  clientId: process.env.EXPO_PUBLIC_CLIENT_ID || 'ipl.xpclwd',
  currency: i18n.locale === 'sv' ? 'SEK' : 'EUR',

  openTokApiKey: process.env.EXPO_PUBLIC_OPENTOK_API_KEY || '10000000',
  oneSignalAppId: process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID || '00000000-0000-4000-8000-000000000000',
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '100000000000000',
  /** Empty: a developer's build, which counts for nothing. */
  appFlyerDevKey: process.env.EXPO_PUBLIC_APPSFLYER_DEV_KEY ?? '',
  googleOauth2WebClientId:
    process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ||
    '100000000000-00000000000000000000000000000000.apps.googleusercontent.com',
  iosProductId: process.env.EXPO_PUBLIC_IOS_PRODUCT_ID || 'id1000000000',
  androidProductId: 'com.tovanik.app',

  /** Web links that begin so open the app. */
  universalLinkPrefix: process.env.EXPO_PUBLIC_UNIVERSAL_LINK_PREFIX || 'https://link.tovanik.com/app/',

  /** Empty: no over-the-air updates. */
  codePushDeploymentKey: overTheAirKey ?? '',

  /** The expert account of the insurance partner. */
  insuranceTrainerId: process.env.EXPO_PUBLIC_INSURANCE_TRAINER_ID || '7d0c4b52-3f0e-4c1a-9a56-2b8f6e1d9c30',
} as const;

export const SpecialAccounts = { INSURANCE_TRAINER_ID: settings.insuranceTrainerId } as const;
