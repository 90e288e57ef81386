import type { UserRole } from '@/core/settings';
import { getUnauthorizedJson, JSON_CONTENT, postUnauthorized } from '../client';
import { sendOnce } from '../idempotency';
import { path } from '../query';
import type { AppleSsoUser, NewUser } from '../records';

/**
 * Without the key, the repeat after a lost answer would hear that the address is in use, or mail a second new password
 * that ends the first.
 */
const postOnce = (url: string, data: object) =>
  sendOnce({ method: 'POST', url, params: undefined, data }, (header) =>
    postUnauthorized(url, data, { ...JSON_CONTENT, ...header }),
  );

export const postRegisterUser = (user: NewUser) => postOnce('/users', user);

export const getRegistrationPrefillFromInvitationToken = (token: string) =>
  getUnauthorizedJson<{ email?: string | null; phone?: string | null }>('/users/invitation-prefill', { token });

export const checkLoginExists = (email: string, role: UserRole) =>
  getUnauthorizedJson<boolean>('/users/login-exists', { email, role });

export const postForgotPassword = (email: string, role: UserRole) => postOnce('/forgot-password', { email, role });

export const postAppleSsoData = (data: AppleSsoUser & { appleId: string }) =>
  postUnauthorized('/users/apple/sso', data);

export const getAppleSsoData = (appleUserId: string) =>
  getUnauthorizedJson<{ user?: AppleSsoUser | null }>(path`/users/apple/sso/${appleUserId}`);
