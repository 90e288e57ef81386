import { renderHook } from '@testing-library/react';
import { serve } from '@/core/api/testServer';
import { UserRole } from '@/core/settings';
import { appleSignIn } from '@/platform/apple-sign-in';
import { facebookLogin } from '@/platform/facebook-login';
import { googleSignIn } from '@/platform/google-sign-in';
import { SignInError } from '@/platform/sign-in-error';
import { useAppleSignIn } from './useAppleSignIn';
import { useFacebookSignIn } from './useFacebookSignIn';
import { useGoogleSignIn } from './useGoogleSignIn';

afterEach(() => jest.restoreAllMocks());

const apple = renderHook(useAppleSignIn).result.current;
const google = renderHook(useGoogleSignIn).result.current;
const facebook = renderHook(useFacebookSignIn).result.current;

describe('Apple', () => {
  const nameless = { authorizationCode: 'code', email: null, fullName: { givenName: null, familyName: null } };

  it('has the server keep what it tells only once', async () => {
    const asked = serve(() => ({ body: null }));
    const fullName = { givenName: 'Greta', familyName: 'Lind' };
    jest.spyOn(appleSignIn, 'authorize').mockResolvedValue({ ...nameless, email: 'g@x.se', fullName, user: 'a.1' });
    expect(await apple(UserRole.RIDER)).toMatchObject({
      method: 'Apple',
      profilePrefill: { email: 'g@x.se', name: 'Greta Lind' },
    });
    expect(asked).toMatchObject([
      { path: '/users/apple/sso', body: { appleId: 'a.1', fullName: 'Greta Lind', email: 'g@x.se' } },
    ]);
  });

  it.each([
    [
      { email: 'g@x.se', fullName: 'Greta Lind' },
      { email: 'g@x.se', name: 'Greta Lind' },
    ],
    [null, { email: '', name: '', isProfileDataLost: true }],
  ])('takes later what the server kept: %p', async (user, profilePrefill) => {
    const asked = serve(() => ({ body: { user } }));
    jest.spyOn(appleSignIn, 'authorize').mockResolvedValue({ ...nameless, user: 'a.1' });
    expect(await apple(UserRole.RIDER)).toMatchObject({ isCanceled: false, profilePrefill });
    expect(asked).toMatchObject([{ path: '/users/apple/sso/a.1' }]);
  });

  it('fails as a whole when the server does not tell', async () => {
    serve(() => ({ status: 500 }));
    jest.spyOn(appleSignIn, 'authorize').mockResolvedValue({ ...nameless, user: 'a.1' });
    expect(await apple(UserRole.RIDER)).toEqual({ isCanceled: false, error: 'Landing.HOME.SIGN_IN_ERROR' });
  });
});

it.each([
  ['1001', apple, () => jest.spyOn(appleSignIn, 'authorize')],
  [googleSignIn.codes.CANCELLED, google, () => jest.spyOn(googleSignIn, 'signIn')],
])('takes the code %s for a change of mind', async (code, signIn, spy) => {
  spy().mockRejectedValue(new SignInError(code, 'Cancelled'));
  expect(await signIn(UserRole.RIDER)).toEqual({ isCanceled: true });
});

it('tells a phone without Google services from a failure', async () => {
  const { PLAY_SERVICES_NOT_AVAILABLE } = googleSignIn.codes;
  const check = jest.spyOn(googleSignIn, 'hasPlayServices');
  check.mockRejectedValue(new SignInError(PLAY_SERVICES_NOT_AVAILABLE, 'None'));
  expect(await google(UserRole.RIDER)).toMatchObject({ error: 'Landing.HOME.PLAY_SERVICES_NOT_AVAILABLE' });
  check.mockRejectedValue(new Error('broken'));
  expect(await google(UserRole.RIDER)).toMatchObject({ error: 'Landing.HOME.SIGN_IN_ERROR' });
});

it('takes a declined e-mail permission at Facebook for a change of mind', async () => {
  jest.spyOn(facebookLogin, 'logIn').mockResolvedValue({ isCancelled: false, declinedPermissions: ['email'] });
  expect(await facebook(UserRole.TRAINER)).toEqual({ isCanceled: true });
});
