import type { UserProfile } from '@/core/api';
import { serve, settle } from '@/core/api/testServer';
import { TokenStore } from '@/core/api/tokens';
import { UserRole } from '@/core/settings';
import { BootstrapService, loginCompleted, logout } from '@/state/session';
import { store } from '@/state/store';
import { NavigationService } from '../NavigationService';
import { handleBrovaleResultDeepLink } from './handleBrovaleResultDeepLink';
import { handleProfileDeepLink } from './handleProfileDeepLink';

const mockDialog = jest.fn().mockResolvedValue(undefined);
jest.mock('@/components/dialogs', () => ({
  ErrorDialog: 'ErrorDialog',
  promiseDialog: (...call: unknown[]) => mockDialog(...call),
}));
jest.mock('./waitForTabs', () => ({ waitForTabs: async () => undefined }));

const open = jest.spyOn(NavigationService, 'open').mockReturnValue();
const load = jest.spyOn(BootstrapService, 'loadDataAfterLogin');

const opened = () => open.mock.calls.map(([name]) => name);

const match = (params: Record<string, string>) => ({ deepLink: { path: '', screen: 'FeedHome' as const }, params });

const signIn = (type: UserRole) => {
  const result: Pick<UserProfile, 'id' | 'type'> = { id: 'me', type };
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result });
};

const trainer = { id: 'T1', name: 'Anna' };

beforeEach(() => {
  store.dispatch(logout());
  jest.clearAllMocks();
});

describe('a profile link', () => {
  it.each([
    [UserRole.RIDER, {}, ['RiderProfile'], 0],
    [UserRole.TRAINER, { trainerId: 'me', book: 'true' }, ['TrainerProfile'], 0],
    [UserRole.RIDER, { trainerId: 'T1' }, ['ViewTrainer'], 1],
    [UserRole.RIDER, { trainerId: 'T1', book: 'true' }, ['ViewTrainer', 'Book'], 1],
    [UserRole.TRAINER, { trainerId: 'T1', book: 'true' }, ['ViewTrainer'], 1],
    [UserRole.RIDER, { trainerId: 'unknown', book: 'true' }, [], 1],
  ])('opens for a %s with %j: %j', async (role, params, screens, requests) => {
    const asked = serve(({ path }) => (path === '/users/Trainer/T1' ? { body: trainer } : { status: 404 }));
    signIn(role);
    await handleProfileDeepLink(match(params));
    expect(opened()).toEqual(screens);
    expect(asked).toHaveLength(requests);
  });

  it('opens nothing for who has signed in since', async () => {
    serve(() => ({ body: trainer }));
    signIn(UserRole.RIDER);
    const opening = handleProfileDeepLink(match({ trainerId: 'T1', book: 'true' }));
    TokenStore.setTokens({ accessToken: 'other', refreshToken: 'other' });
    await opening;
    expect(opened()).toEqual([]);
  });
});

describe('a partner link', () => {
  const link = match({ id: 'A1', id_token: 'secret' });
  const serveToken = (status = 200) => {
    const asked = serve(() => ({ status, body: { access_token: 'a', refresh_token: 'r' } }));
    TokenStore.clearTokens();
    return () => asked.filter(({ path }) => path === '/token').length;
  };

  it('signs in and opens the ride; once signed in it only opens it', async () => {
    const tokenRequests = serveToken();
    load.mockImplementation(async () => {
      store.dispatch(loginCompleted());
    });
    await handleBrovaleResultDeepLink(link);
    await handleBrovaleResultDeepLink(link);
    expect(opened()).toEqual(['AnalysisResult', 'AnalysisResult']);
    expect(tokenRequests()).toBe(1);
  });

  it.each([
    ['a refused token', link, 400, 1],
    ['no token', match({ id: 'A1' }), 200, 0],
  ])('shows an error for %s', async (_, wrong, status, requests) => {
    const tokenRequests = serveToken(status);
    await handleBrovaleResultDeepLink(wrong);
    await settle();
    expect([opened(), tokenRequests()]).toEqual([[], requests]);
    expect(mockDialog).toHaveBeenCalledTimes(1);
  });

  it('signs in anew after a try whose data did not load', async () => {
    const tokenRequests = serveToken();
    load.mockRejectedValueOnce(new Error('no connection'));
    await handleBrovaleResultDeepLink(link);
    load.mockImplementation(async () => {
      store.dispatch(loginCompleted());
    });
    await handleBrovaleResultDeepLink(link);
    expect([opened(), tokenRequests()]).toEqual([['AnalysisResult'], 2]);
  });
});
