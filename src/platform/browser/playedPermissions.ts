/** Answers that a driver has set in place of the browser's own. */
export const playedPermissions = new Map<string, 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'>();
