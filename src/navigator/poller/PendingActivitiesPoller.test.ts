import { serve } from '@/core/api/testServer';
import { TokenStore } from '@/core/api/tokens';
import { TabBarVisibility } from '@/core/tabBarVisibility';
import { sendSignal } from '@/platform/browser/signals';
import { isAnyActivityPending } from '@/state/activities';
import { createStore } from '@/state/store';
import { PendingActivitiesPoller } from './PendingActivitiesPoller';

const pending = { upcomings: false, requests: true, feedbacks: false };

beforeEach(() => {
  jest.useFakeTimers();
  PendingActivitiesPoller.initialize();
});
afterEach(() => {
  TabBarVisibility.onVisibilityChange(false);
  sendSignal('appState', 'active');
  PendingActivitiesPoller.cleanup();
  jest.useRealTimers();
});

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

it('polls at once and then every ten seconds while the app is in front and the tab bar shows', async () => {
  const asked = serve(() => ({ status: 500 }));
  const counts: number[] = [];
  const step = async (change: () => void, ms: number) => {
    change();
    await pass(ms);
    counts.push(asked.length);
  };
  await step(() => {}, 20_000);
  await step(() => TabBarVisibility.onVisibilityChange(true), 9_999);
  await step(() => TabBarVisibility.onVisibilityChange(true), 1);
  await step(() => sendSignal('appState', 'inactive'), 60_000);
  await step(() => sendSignal('appState', 'active'), 0);
  await step(() => TabBarVisibility.onVisibilityChange(false), 60_000);
  await step(() => TokenStore.clearTokens(), 0);
  await step(() => TabBarVisibility.onVisibilityChange(true), 60_000);
  expect(counts).toEqual([0, 1, 2, 2, 3, 3, 3, 3]);
});

it('waits for an answer before it asks again, until the tab bar is shown anew', async () => {
  const asked = serve(() => new Promise(() => undefined));
  TabBarVisibility.onVisibilityChange(true);
  await pass(50_000);
  expect(asked).toHaveLength(1);
  TabBarVisibility.onVisibilityChange(false);
  TabBarVisibility.onVisibilityChange(true);
  await pass(0);
  expect(asked).toHaveLength(2);
});

it("keeps what the server tells, unless it comes after the person's sign-out", async () => {
  const { getState } = createStore();
  let answer = () => {};
  serve(() => new Promise((resolve) => (answer = () => resolve({ body: pending }))));
  TabBarVisibility.onVisibilityChange(true);
  await pass(0);
  TokenStore.clearTokens();
  answer();
  await pass(0);
  expect(isAnyActivityPending(getState())).toBe(false);

  TokenStore.setTokens({ accessToken: 'a', refreshToken: 'r' });
  await pass(10_000);
  answer();
  await pass(0);
  expect(isAnyActivityPending(getState())).toBe(true);
});
