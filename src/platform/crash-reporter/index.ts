import { ifLinked } from '../linked/ifLinked';

const service = ifLinked<typeof import('@react-native-firebase/crashlytics')>('NativeRNFBTurboCrashlytics', () =>
  require('@react-native-firebase/crashlytics'),
);

const report = async (userId: string) => {
  await service?.setUserId(service.getCrashlytics(), userId);
};

export const crashReporter = {
  /** Never fails: the start of the app would end with it. */
  setUserId: (id: string) => {
    report(id).catch((error) => console.warn('Crash reporter', error));
  },
};
