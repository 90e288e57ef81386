import { note } from '../browser/journal';
import { playedPermissions } from '../browser/playedPermissions';
import type { PermissionStatus } from '../permissions/contract';
import type { LocationAuthorization, LocationPermissions } from './contract';

const AUTHORIZATIONS: Record<PermissionStatus, LocationAuthorization> = {
  granted: 'granted',
  limited: 'granted',
  denied: 'denied',
  blocked: 'denied',
  unavailable: 'disabled',
};

/** A browser asks the person when a position is wanted. Whether one comes is of no interest here. */
const askBrowser = () =>
  new Promise<PermissionStatus>((resolve) => {
    if (!navigator.geolocation) return resolve('unavailable');
    navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      (error) => resolve(error.code === error.PERMISSION_DENIED ? 'blocked' : 'granted'),
      { timeout: 100, maximumAge: Number.POSITIVE_INFINITY },
    );
  });

const requestPrecise = async () => {
  note('permission', 'preciseLocation');
  return playedPermissions.get('preciseLocation') ?? askBrowser();
};

export const locationPermissions: LocationPermissions = {
  requestWhenInUse: async () => AUTHORIZATIONS[await requestPrecise()],
  // A browser that has been allowed answers the request without a prompt.
  isAllowed: async () => false,
  requestPrecise,
  requestBoth: async () => {
    const preciseLocation = await requestPrecise();
    return { preciseLocation, approximateLocation: playedPermissions.get('approximateLocation') ?? preciseLocation };
  },
};
