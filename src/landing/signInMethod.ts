/** As the usage services and the registration name the ways to sign in. */
export const SignInMethod = { PASSWORD: 'Password', APPLE: 'Apple', GOOGLE: 'Google', FACEBOOK: 'Facebook' } as const;
export type SignInMethod = (typeof SignInMethod)[keyof typeof SignInMethod];
