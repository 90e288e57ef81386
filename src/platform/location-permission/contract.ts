import type { PermissionStatus } from '../permissions/contract';

/** "disabled": location is switched off for the whole phone. */
export type LocationAuthorization = 'granted' | 'denied' | 'disabled' | 'restricted';

export type LocationPrecision = 'preciseLocation' | 'approximateLocation';

export type PermissionsByPrecision = {
  /** Android: without asking. */
  isAllowed(precision: LocationPrecision): Promise<boolean>;
  /** Android before 12. */
  requestPrecise(): Promise<PermissionStatus>;
  /** Android 12 and later: one prompt in which the person chooses. */
  requestBoth(): Promise<Record<LocationPrecision, PermissionStatus>>;
};

export type LocationPermissions = PermissionsByPrecision & {
  /** iOS: asks the person where the phone still may. */
  requestWhenInUse(): Promise<LocationAuthorization>;
};
