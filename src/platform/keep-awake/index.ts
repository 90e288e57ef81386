import { useKeepAwake as useWakeLock } from 'expo-keep-awake';

/** The display stays on while the component is shown. A browser may refuse, and has nothing to give back then. */
export const useKeepAwake = () => useWakeLock(undefined, { suppressDeactivateWarnings: true });
