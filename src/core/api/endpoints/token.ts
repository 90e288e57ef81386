import { settings } from '@/core/settings';
import { postUnauthorized } from '../client';

export type TokenAnswer = { access_token: string; refresh_token: string };

const FORM_CONTENT = { 'Content-Type': 'application/x-www-form-urlencoded' };

const postGrant = (grantType: string, fields: Record<string, string>) => {
  const form = Object.entries({ grant_type: grantType, client_id: settings.clientId, ...fields })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  return postUnauthorized<TokenAnswer>('/token', form, FORM_CONTENT);
};

export const postPasswordLogin = (username: string, password: string) => postGrant('password', { username, password });

export const postAppleLogin = (code: string, role: string) => postGrant('apple', { code, role });

export const postGoogleLogin = (idToken: string, role: string) => postGrant('google', { id_token: idToken, role });

export const postFacebookClassicLogin = (userId: string, accessToken: string, role: string) =>
  postGrant('facebook', { user_id: userId, access_token: accessToken, role });

export const postFacebookLimitedLogin = (userId: string, idToken: string, role: string) =>
  postGrant('facebook', { user_id: userId, id_token: idToken, role });

export const postAutoLoginLogin = (idToken: string) => postGrant('autologin', { id_token: idToken });

export const renewAuthToken = (refreshToken: string) => postGrant('refresh_token', { refresh_token: refreshToken });
