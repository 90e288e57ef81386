import type { FirstTextKey } from '@/core/i18n/first';
import type { UserRole } from '@/core/settings';
import type { SignInAction } from '@/state/session';
import type { SignInMethod } from './signInMethod';

/** What a registration can take over from an outside service. */
export type ProfilePrefill = {
  email?: string;
  name?: string;
  /** Apple tells a name only once, and the server kept none. */
  isProfileDataLost?: boolean;
  facebookUserId?: string;
};

export type ExternalSignInMethod = Exclude<SignInMethod, typeof SignInMethod.PASSWORD>;

export type ExternalSignInResult =
  | { isCanceled: true }
  | { isCanceled: false; error: FirstTextKey }
  | {
      isCanceled: false;
      error?: undefined;
      signInAction: SignInAction;
      profilePrefill: ProfilePrefill;
      method: ExternalSignInMethod;
    };

export type ExternalSignIn = (role: UserRole) => Promise<ExternalSignInResult>;

export const ExternalSignInResult = {
  success: (
    signInAction: SignInAction,
    profilePrefill: ProfilePrefill,
    method: ExternalSignInMethod,
  ): ExternalSignInResult => ({ isCanceled: false, signInAction, profilePrefill, method }),
  error: (error: FirstTextKey): ExternalSignInResult => ({ isCanceled: false, error }),
  canceledByUser: (): ExternalSignInResult => ({ isCanceled: true }),
};
