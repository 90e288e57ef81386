import type { LocationPrecision } from '../location-permission/contract';
import type { Permission, PermissionStatus } from '../permissions/contract';

export type PlayedPermission = Permission | LocationPrecision | 'tracking' | 'calendar';

/** Answers that a driver has set in place of the browser's own. */
export const playedPermissions = new Map<PlayedPermission, PermissionStatus>();
