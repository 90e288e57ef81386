import * as SplashScreen from 'expo-splash-screen';

export const launchScreen = {
  /** Called while the app's code loads, or the phone drops the launch screen at the first drawing. */
  keep: () => {
    SplashScreen.preventAutoHideAsync().catch(() => undefined);
  },
  hide: () => SplashScreen.hide(),
};
