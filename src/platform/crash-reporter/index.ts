import { getApps } from '@react-native-firebase/app';
import { getCrashlytics, setUserId } from '@react-native-firebase/crashlytics';

const name = async (id: string) => {
  // A build without the service's files reports nothing.
  if (getApps().length > 0) await setUserId(getCrashlytics(), id);
};

export const crashReporter = {
  setUserId: (id: string) => {
    name(id).catch((error) => console.warn('Crash reporter', error));
  },
};
