import { hasServicesEnabledAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { byPrecision } from './byPrecision';
import type { LocationPermissions } from './contract';

export const locationPermissions: LocationPermissions = {
  requestWhenInUse: async () => {
    if (!(await hasServicesEnabledAsync())) return 'disabled';
    // The package reports a restricted phone as a refusal.
    return (await requestForegroundPermissionsAsync()).granted ? 'granted' : 'denied';
  },
  ...byPrecision,
};
