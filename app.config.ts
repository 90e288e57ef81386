import type { ConfigContext, ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withPodfile } from 'expo/config-plugins';

type Plugins = NonNullable<ExpoConfig['plugins']>;

const environment = process.env;
const isRelease = environment.NODE_ENV === 'production';

const texts = {
  photos: 'Tovanik uses the photos and videos that you choose for your profile, your horses and your rides.',
  camera: 'Tovanik uses the camera when you take a photo or film a ride.',
  tracking: 'Your answer helps us to see which of our ads riders find useful.',
};

const swedishTexts = {
  NSPhotoLibraryUsageDescription:
    'Tovanik använder de bilder och filmer som du väljer till din profil, dina hästar och dina ritter.',
  NSCameraUsageDescription: 'Tovanik använder kameran när du tar en bild eller filmar en ritt.',
  NSUserTrackingUsageDescription: 'Ditt svar hjälper oss att se vilka av våra annonser ryttare har nytta av.',
};

/** Services whose keys a build may go without: their part of the app then stays silent. */
const keyedPlugins = (): Plugins => {
  const plugins: Plugins = [];
  if (environment.GOOGLE_SERVICES_JSON && environment.GOOGLE_SERVICES_PLIST) {
    plugins.push('@react-native-firebase/app', '@react-native-firebase/crashlytics');
  }
  if (environment.GOOGLE_IOS_URL_SCHEME) {
    plugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme: environment.GOOGLE_IOS_URL_SCHEME }]);
  }
  if (environment.EXPO_PUBLIC_FACEBOOK_APP_ID && environment.FACEBOOK_CLIENT_TOKEN) {
    const appID = environment.EXPO_PUBLIC_FACEBOOK_APP_ID;
    const options = {
      appID,
      clientToken: environment.FACEBOOK_CLIENT_TOKEN,
      displayName: 'Tovanik',
      scheme: `fb${appID}`,
      isAutoInitEnabled: false,
      autoLogAppEventsEnabled: false,
      advertiserIDCollectionEnabled: false,
      iosUserTrackingPermission: false,
    };
    plugins.push(['react-native-fbsdk-next', options]);
  }
  return plugins;
};

/** Web links that open the app; the site behind them names the app in its own files. */
const webLinks = new URL(environment.EXPO_PUBLIC_UNIVERSAL_LINK_PREFIX || 'https://link.tovanik.com/app/');

/** Without an address or a certificate no downloaded code ever runs. */
const updates = (): ExpoConfig['updates'] => {
  const { UPDATES_URL: url, UPDATES_CERTIFICATE: codeSigningCertificate } = environment;
  if (!url || !codeSigningCertificate) return { enabled: false };
  return {
    url,
    checkAutomatically: 'NEVER',
    // The app names its channel when it asks; it may only change headers that the build carries.
    requestHeaders: { 'expo-channel-name': 'default' },
    codeSigningCertificate,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };
};

/** Firebase's iOS packages link with the static frameworks of this build only when they come as pods. */
const withFirebaseAsPods = (config: ExpoConfig): ExpoConfig =>
  withPodfile(config, (podfile) => {
    const flag = '$RNFirebaseDisableSPM = true';
    const { contents } = podfile.modResults;
    if (!contents.includes(flag)) podfile.modResults.contents = `${flag}\n${contents}`;
    return podfile;
  });

/** The app itself decides where a pressed push leads; its link would open twice. */
const withOwnPushLinks = (config: ExpoConfig): ExpoConfig =>
  withAndroidManifest(config, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, 'com.onesignal.suppressLaunchURLs', 'true');
    return manifest;
  });

const appConfig = ({ config }: ConfigContext): ExpoConfig => ({
  ...config,
  name: 'Tovanik',
  slug: 'tovanik',
  runtimeVersion: { policy: 'appVersion' },
  updates: updates(),
  ios: {
    ...config.ios,
    usesAppleSignIn: true,
    associatedDomains: [`applinks:${webLinks.host}`],
    googleServicesFile: environment.GOOGLE_SERVICES_PLIST,
    infoPlist: { CFBundleAllowMixedLocalizations: true, OneSignal_suppress_launch_urls: true },
  },
  android: {
    ...config.android,
    googleServicesFile: environment.GOOGLE_SERVICES_JSON,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: { scheme: 'https', host: webLinks.host, pathPrefix: webLinks.pathname },
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  locales: { sv: { ios: swedishTexts } },
  plugins: [
    // It has to come before whatever else changes the notification set-up.
    ['onesignal-expo-plugin', { mode: isRelease ? 'production' : 'development' }],
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    [
      'expo-splash-screen',
      { image: './src/components/assets/app-icon-foreground.png', imageWidth: 288, backgroundColor: '#21605A' },
    ],
    [
      'expo-image-picker',
      { photosPermission: texts.photos, cameraPermission: texts.camera, microphonePermission: false },
    ],
    ['expo-tracking-transparency', { userTrackingPermission: texts.tracking }],
    ['react-native-appsflyer', {}],
    'expo-apple-authentication',
    'expo-font',
    'expo-localization',
    'expo-screen-orientation',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-video',
    ...keyedPlugins(),
  ],
});

export default (context: ConfigContext): ExpoConfig => withFirebaseAsPods(withOwnPushLinks(appConfig(context)));
