import type { UserRole } from '@/core/settings';

export type LandingRouteParams = {
  /** Opens a panel of the screen; without one it stays as it is. */
  Landing: { panel?: 'HOME' | 'LOGIN'; role?: UserRole } | undefined;
};
