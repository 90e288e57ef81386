import type { UserProfile } from '@/core/api';
import { serve } from '@/core/api/testServer';
import { TokenStore } from '@/core/api/tokens';
import { LOADING_PROFILE_SUCCESS, UserRole } from '@/core/settings';
import { attribution } from '@/platform/attribution';
import { createStore } from '@/state/store';
import { createActiveHandler } from './createActiveHandler';
import { NavigationService } from './NavigationService';

const opened = jest.spyOn(NavigationService, 'open').mockReturnValue();
const counted = jest.spyOn(attribution, 'logEvent');

const PERIOD = 30_000;

const start = (profile: Partial<UserProfile> = {}) => {
  createStore();
  const asked = serve(() => ({ body: profile }));
  const count = (path: string) => asked.filter((request) => request.path === path).length;
  return { handler: createActiveHandler(), counts: () => [count('/users/start'), count('/users/me')] };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  TokenStore.setTokens({ accessToken: 'a', refreshToken: 'r' });
});
afterEach(() => jest.useRealTimers());

it('tells the server at once, then once for all returns within half a minute, and reloads the profile each time', async () => {
  const { handler, counts } = start();
  for (let i = 0; i < 3; i += 1) handler.handle();
  await jest.advanceTimersByTimeAsync(PERIOD - 1);
  expect(counts()).toEqual([1, 3]);
  await jest.advanceTimersByTimeAsync(1);
  expect(counts()).toEqual([2, 3]);
  await jest.advanceTimersByTimeAsync(2 * PERIOD);
  expect(counts()).toEqual([2, 3]);
});

it('asks nothing of the server for somebody who is not, or no longer, signed in', async () => {
  const { handler, counts } = start();
  handler.handle();
  handler.handle();
  await jest.advanceTimersByTimeAsync(0);
  TokenStore.clearTokens();
  handler.handle();
  await jest.advanceTimersByTimeAsync(PERIOD);
  expect(counts()).toEqual([1, 2]);
  expect(counted.mock.calls).toEqual([['App open'], ['App open'], ['App open']]);
});

it('keeps the profile when its reload is refused', async () => {
  const store = createStore();
  store.dispatch({ type: LOADING_PROFILE_SUCCESS, result: { id: 'me', type: UserRole.RIDER } });
  serve(() => ({ status: 500 }));
  createActiveHandler().handle();
  await jest.advanceTimersByTimeAsync(0);
  expect(store.getState().profile.data?.id).toBe('me');
});

it.each([
  [UserRole.TRAINER, 'acct_1', 'StripeInfo', [['Payments', { showOnboardingMessage: true }]]],
  [UserRole.TRAINER, undefined, 'StripeInfo', [['PremiumCRMHome', undefined]]],
  [UserRole.TRAINER, 'acct_1', 'FeedHome', []],
  [UserRole.RIDER, undefined, 'StripeInfo', []],
])('moves a %s with account %s on from %s: %j', async (type, stripeAccountId, screen, moves) => {
  const { handler } = start({ id: 'me', type, stripeAccountId });
  NavigationService.handleNavigationStateChange({ routes: [{ name: screen }] });
  handler.handle();
  await jest.advanceTimersByTimeAsync(0);
  expect(opened.mock.calls).toEqual(moves);
});
