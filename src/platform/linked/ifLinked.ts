import { TurboModuleRegistry } from 'react-native';

/**
 * A service's package, or nothing in a build that went without its keys (`scripts/phoneServices.js`). Such packages
 * throw as soon as they are loaded without their native module.
 */
export const ifLinked = <Package>(nativeModule: string, load: () => Package): Package | undefined =>
  TurboModuleRegistry.get(nativeModule) ? load() : undefined;
