export type AppleCredential = {
  authorizationCode: string;
  /** E-mail and name come only when the person allows the app for the first time. */
  email: string | null;
  fullName: { givenName: string | null; familyName: string | null };
  /** Stays the same for this person and app. */
  user: string;
};

/** The `code` of the error when the person cancels. */
export const APPLE_CANCELLED = '1001';

export type AppleSignIn = {
  authorize(options: { operation: 'login'; scopes: ('fullName' | 'email')[] }): Promise<AppleCredential>;
};
