import type { ConfigPlugin } from 'expo/config-plugins';

/** Mends the iOS sources of packages before the pods are installed, and stops where a mend no longer fits. */
export const withMendedSources: ConfigPlugin;
