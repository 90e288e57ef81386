import type { ExternalSignInMethod, ProfilePrefill } from '@/landing/ExternalSignInResult';

/** What a new registration knows beforehand. */
export type RegistrationParams = {
  /** Of the invitation link that started the app. */
  invitationToken?: string;
  /** Told by an outside service whose account is unknown here. */
  socialProviderPrefill?: ProfilePrefill;
  signInMethod?: ExternalSignInMethod;
};
