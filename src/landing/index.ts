export { completeSignIn } from './completeSignIn';
export { showLoginErrorToast } from './LoginErrorToast';
export type { ExternalSignInMethod, ProfilePrefill } from './sign-in/ExternalSignInResult';
export { SignInMethod } from './signInMethod';
