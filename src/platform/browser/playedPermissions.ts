import type { Permission, PermissionStatus } from '../permissions/contract';

/** Answers that a driver has set in place of the browser's own. */
export const playedPermissions = new Map<Permission | 'tracking', PermissionStatus>();
