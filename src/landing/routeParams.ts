export type LandingRouteParams = {
  /** Opens a panel of the screen; without one it stays as it is. */
  Landing: { panel?: 'HOME' | 'LOGIN' } | undefined;
};
