import { ifLinked } from '../linked/ifLinked';

const service = ifLinked<typeof import('@react-native-firebase/crashlytics')>('NativeRNFBTurboCrashlytics', () =>
  require('@react-native-firebase/crashlytics'),
);

export const crashReporter = {
  setUserId: (id: string) => {
    service?.setUserId(service.getCrashlytics(), id).catch((error) => console.warn('Crash reporter', error));
  },
};
