type FacebookProfile = { userId: string; email: string | null; name: string | null };

export type FacebookLogin = {
  initialize(): void;
  logIn(permissions: 'email'[], tracking: 'limited'): Promise<{ isCancelled: boolean; declinedPermissions: string[] }>;
  /** iOS. */
  authenticationToken(): Promise<string | null>;
  /** iOS. */
  currentProfile(): Promise<FacebookProfile | null>;
  /** Android. */
  currentAccessToken(): Promise<{ accessToken: string; userId: string } | null>;
  /** Android: what the service tells about the token's owner. */
  graphMe(accessToken: string): Promise<{ name?: string; email?: string }>;
  logOut(): void;
};
