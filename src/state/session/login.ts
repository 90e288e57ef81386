import { createReducer } from '@reduxjs/toolkit';
import {
  type ApiResponse,
  postAppleLogin,
  postFacebookClassicLogin,
  postFacebookLimitedLogin,
  postGoogleLogin,
  postPasswordLogin,
  type TokenAnswer,
} from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { buildLogin, UserRole } from '@/core/settings';
import { defineAction } from '@/core/store';
import type { AppDispatch, AppState, DeferredAction } from '../types';

export const LOGIN = 'LOGIN';
export const LOGOUT = 'LOGOUT';

type Grant = () => Promise<ApiResponse<TokenAnswer>>;

export type SignInAction = DeferredAction<void> & {
  postOpenIdConnectRequest: Grant;
  /** Tells a wrong role from a wrong password. */
  retryOpenIdConnectRequestWithOtherRole?: Grant;
};

const signIn = (postOpenIdConnectRequest: Grant, retryOpenIdConnectRequestWithOtherRole?: Grant): SignInAction => ({
  type: LOGIN,
  isDeferred: true,
  postOpenIdConnectRequest,
  retryOpenIdConnectRequestWithOtherRole,
});

const otherRole = (role: UserRole) => (role === UserRole.RIDER ? UserRole.TRAINER : UserRole.RIDER);

export const logInWithPassword = (role: UserRole, email: string, password: string) =>
  signIn(
    () => postPasswordLogin(buildLogin(role, email), password),
    () => postPasswordLogin(buildLogin(otherRole(role), email), password),
  );

export const logInWithApple = (role: UserRole, authorizationCode: string) =>
  signIn(() => postAppleLogin(authorizationCode, role));

export const logInWithGoogle = (role: UserRole, idToken: string) => signIn(() => postGoogleLogin(idToken, role));

export const logInWithFacebook = (
  role: UserRole,
  userId: string,
  { accessToken, idToken }: { accessToken?: string | null; idToken?: string | null },
) =>
  signIn(() =>
    idToken
      ? postFacebookLimitedLogin(userId, idToken, role)
      : postFacebookClassicLogin(userId, accessToken ?? '', role),
  );

export const loginCompleted = defineAction('LOGIN_COMPLETED');
const failing = defineAction<{ error: string }>('LOGIN_FAILED');
export const loginFailed = (error: string) => failing({ error });
export const logout = defineAction(LOGOUT);
/** The sign-out that nobody asked for: the server no longer knows the sign-in, or a start could not go on with it. */
export const signInRevoked = () => ({ ...logout(), wasRevoked: true });

/** Before another begins: one whose data is still loading has brought some of it into the store. */
export const endUnfinishedSignIn = () => (dispatch: AppDispatch) => {
  if (TokenStore.isInitialized() && TokenStore.isAuthenticated()) dispatch(signInRevoked());
};

type LoginState = {
  error: string | false | null;
  loading: boolean;
  /** Null until the start has decided. */
  isSignedIn: boolean | null;
};

const initialState: LoginState = { error: null, loading: false, isSignedIn: null };

export const login = createReducer(initialState, (builder) => {
  builder
    .addCase(LOGIN, () => ({ error: null, loading: true, isSignedIn: false }))
    .addCase(loginCompleted, () => ({ error: null, loading: false, isSignedIn: true }))
    .addCase(failing, (_, { error }) => ({ error, loading: false, isSignedIn: false }))
    .addCase(logout, () => ({ error: false, loading: false, isSignedIn: false }));
});

export const getIsSignedIn = (state: AppState) => state.login.isSignedIn;
