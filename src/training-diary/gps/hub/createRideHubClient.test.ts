/*
 * Checks the ride client against the played hubs, with the token refresh stubbed. The cases cover
 * which connection is chosen and how it retries, what a refused token does to a start, and how
 * queued calls for two rides keep apart.
 */
import { AccessTokenManager } from '@/core/api/tokens';
import { device } from '@/platform/device';
import { createRideHubClient } from './createRideHubClient';
import { playHubs } from './hub.testing';

/**
 * The client recognises a refused token by the '401' in the message.
 */
const refused = new Error("Status code '401'");

let hubs: ReturnType<typeof playHubs>;
let refresh: jest.SpyInstance;
beforeEach(() => {
  hubs = playHubs();
  refresh = jest.spyOn(AccessTokenManager, 'refresh').mockResolvedValue();
});
afterEach(() => jest.restoreAllMocks());

// The last column is the delay after a refused token at a retry count of 1: the in-app connection
// waits 10 seconds for the renewal, while the Android one keeps the usual 2000 ms.
test.each([
  ['ios', 'publisher', true, 'in-app', ['users'], 10_000],
  ['android', 'publisher', true, 'android', ['users'], 2000],
  ['android', 'subscriber', false, 'in-app', ['users', 'watchPoints', 'completed'], 10_000],
] as const)('%s, %s, background %s', async (os, actorType, shouldWorkInBackground, kind, methods, after401) => {
  jest.replaceProperty(device, 'os', os);
  await createRideHubClient().connect({ horseEventId: 'a', actorType, shouldWorkInBackground });
  const [made] = hubs.made;
  expect([made?.kind, [...(made?.handlers.keys() ?? [])]]).toEqual([kind, methods]);

  const delay = (previousRetryCount: number, retryReason?: Error) =>
    made?.retryPolicy.nextRetryDelayInMilliseconds({ previousRetryCount, retryReason, elapsedMilliseconds: 0 });
  expect([0, 1, 2, 3, 4, 500].map((count) => delay(count))).toEqual([0, 2000, 10_000, 30_000, 30_000, 30_000]);
  expect(refresh).not.toHaveBeenCalled();
  expect(delay(1, refused)).toBe(after401);
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('a start with a refused token is tried once more, and a failed one is held until it is stopped', async () => {
  const client = createRideHubClient();
  const starts = jest.fn(() => Promise.reject(refused));
  // The other messages get `false` for an answer, so the stop further down succeeds.
  hubs.answer = (what) => what === 'a start' && starts();
  await expect(client.connect({ horseEventId: 'a', actorType: 'publisher' })).rejects.toBe(refused);
  // The first start, one refresh and the second start; the second refusal goes to the caller.
  expect([starts.mock.calls.length, refresh.mock.calls.length]).toEqual([2, 1]);
  expect(client.isConnectedOrTemporarilyDisconnected('a')).toBe(true);
  await client.disconnect('a');
  expect(client.isConnectedOrTemporarilyDisconnected('a')).toBe(false);
  await expect(client.savePoints('a', [])).rejects.toThrow('NOT_CONNECTED');
});

test('late calls for one ride leave the next ride alone', async () => {
  const client = createRideHubClient();
  // All five are called before the first has finished, so their order comes from the queue.
  const outcomes = await Promise.allSettled([
    client.connect({ horseEventId: 'old', actorType: 'publisher' }),
    client.connect({ horseEventId: 'new', actorType: 'publisher' }),
    client.complete('old'),
    client.disconnect('old'),
    client.savePoints('new', []),
  ]);
  // 'old stop' comes from connecting the new ride. When the turn of `disconnect('old')` comes, the
  // new ride holds the connection and is left running.
  expect(hubs.said).toEqual(['old start', 'old stop', 'new start', 'new savePoints']);
  expect(outcomes[2]).toMatchObject({ status: 'rejected' });
});
