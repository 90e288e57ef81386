import type { UserRole } from '@/core/settings';
import { getUnauthorizedJson, postUnauthorized, postUnauthorizedOnce } from '../client';
import { path } from '../query';
import type { AppleSsoUser, NewUser } from '../records';

/** Carried out, but without an answer, a repeat would hear that the address is in use. */
export const postRegisterUser = (user: NewUser) => postUnauthorizedOnce('/users', user);

export const getRegistrationPrefillFromInvitationToken = (token: string) =>
  getUnauthorizedJson<{ email?: string | null; phone?: string | null }>('/users/invitation-prefill', { token });

export const checkLoginExists = (email: string, role: UserRole) =>
  getUnauthorizedJson<boolean>('/users/login-exists', { email, role });

/** A second mail's password would end the first. */
export const postForgotPassword = (email: string, role: UserRole) =>
  postUnauthorizedOnce('/forgot-password', { email, role });

export const postAppleSsoData = (data: AppleSsoUser & { appleId: string }) =>
  postUnauthorized('/users/apple/sso', data);

export const getAppleSsoData = (appleUserId: string) =>
  getUnauthorizedJson<{ user?: AppleSsoUser | null }>(path`/users/apple/sso/${appleUserId}`);
