import { PermissionsAndroid } from 'react-native';
import { statusOfAndroid } from '../permissions/statusOf';
import type { PermissionsByPrecision } from './contract';

const NAMES = {
  preciseLocation: 'android.permission.ACCESS_FINE_LOCATION',
  approximateLocation: 'android.permission.ACCESS_COARSE_LOCATION',
} as const;

export const byPrecision: PermissionsByPrecision = {
  isAllowed: (precision) => PermissionsAndroid.check(NAMES[precision]),
  requestPrecise: async () => statusOfAndroid(await PermissionsAndroid.request(NAMES.preciseLocation)),
  requestBoth: async () => {
    const results = await PermissionsAndroid.requestMultiple(Object.values(NAMES));
    return {
      preciseLocation: statusOfAndroid(results[NAMES.preciseLocation]),
      approximateLocation: statusOfAndroid(results[NAMES.approximateLocation]),
    };
  },
};
