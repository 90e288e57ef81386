type GoogleIdentity = { idToken: string; user: { email: string; name: string | null } };

export type GoogleSignIn = {
  configure(options: { webClientId: string; offlineAccess: true }): void;
  /** Fails with the code below on a phone without Google's services. */
  hasPlayServices(): Promise<void>;
  signIn(): Promise<GoogleIdentity>;
  signOut(): Promise<void>;
  /** The `code` of an error. */
  codes: { CANCELLED: string; PLAY_SERVICES_NOT_AVAILABLE: string };
};
