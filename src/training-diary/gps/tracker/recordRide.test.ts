import { serve } from '@/core/api/testServer';
import { AppStorage } from '@/core/storage';
import { sendSignal } from '@/platform/browser/signals';
import { saveStore } from '@/state/getStore';
import type { AppStore } from '@/state/types';
import { createViewerConnection, GpsTrackerConnection } from '../../GpsTrackerConnection';
import { UnfinishedGpsTracker } from '../../UnfinishedGpsTracker';
import { playHubs } from '../hub/hub.testing';
import { KalmanFilter } from './KalmanFilter';
import { recordRide } from './recordRide';
import { noProgress } from './trackPositions';

let hubs: ReturnType<typeof playHubs>;
let progress = noProgress;

const signIn = (id?: string) => saveStore({ getState: () => ({ profile: { data: id ? { id } : null } }) } as AppStore);

beforeEach(() => {
  signIn('anna');
  jest.useFakeTimers();
  localStorage.clear();
  hubs = playHubs();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
/** Each ride that is left, with the number of its unsent points. */
const kept = async () => {
  await pass();
  const rides = await AppStorage.unfinishedRides.read();
  return Object.fromEntries(rides.map(({ eventId, points }) => [eventId, points.length]));
};
const away = () => Promise.reject(new Error('Away'));

const comeBack = async () => {
  for (const state of ['background', 'active'] as const) sendSignal('appState', state);
  await pass();
};

const record = (eventId: string) =>
  recordRide(eventId, { onProgress: (now) => (progress = now), onConnectionFailed: jest.fn() });

const fixAfter = async (ms: number, latitude: number, speed = 2) => {
  await pass(ms);
  sendSignal('position', {
    timestamp: Date.now(),
    coords: { latitude, longitude: 0, speed, heading: null, accuracy: 0 },
  });
  await pass();
};

/** Past the warm-up, with the first batch sent. */
const underWay = async (eventId: string) => {
  const ride = record(eventId);
  await fixAfter(0, 0);
  await fixAfter(3001, 1);
  return ride;
};

test('the first seconds count for nothing, and points leave in batches', async () => {
  const ride = record('a');
  await fixAfter(1000, 50);
  await fixAfter(2000, 1, -1);
  expect(progress).toMatchObject({ position: { latitude: 1, speedKph: 0 }, distanceKm: 0, pathSegments: [] });
  await fixAfter(1, 2);
  expect(progress.distanceKm).toBeCloseTo(111.195);
  await fixAfter(2499, 3);
  await fixAfter(1, 4);
  await fixAfter(1, 5);
  await Promise.all([ride.end(), ride.end()]);
  await fixAfter(5000, 6);
  expect(hubs.said).toEqual([
    'a start',
    'a savePoints 2',
    'a savePoints 3 4',
    'a savePoints 5',
    'a completed',
    'a stop',
  ]);
  expect(await kept()).toEqual({});
});

test('a failed batch goes again in front of the points made meanwhile', async () => {
  const ride = await underWay('a');
  hubs.answer = () => new Promise((_, reject) => setTimeout(reject, 5000));
  await fixAfter(3000, 2);
  await fixAfter(3000, 3);
  hubs.answer = () => undefined;
  await fixAfter(2000, 4);
  expect(hubs.said.at(-1)).toBe('a savePoints 2 3 4');
  expect(await kept()).toEqual({ a: 0 });
  await ride.end();
});

test('a hub that refuses the points gets the growing list more and more seldom', async () => {
  const ride = await underWay('a');
  hubs.made[0]?.onConnected({ connectionId: 'rider' });
  const start = Date.now();
  const triedAfter: number[] = [];
  hubs.answer = (what) => {
    if (!what.includes('savePoints')) return undefined;
    triedAfter.push((Date.now() - start) / 1000);
    return away();
  };
  for (let second = 1; second <= 100; second++) await fixAfter(1000, second);
  expect(triedAfter).toEqual([3, 8, 18, 38, 68, 98]);
  hubs.answer = () => undefined;
  await ride.end();
  expect(hubs.said.at(-3)).toMatch(/^a savePoints 1 .* 100$/);
});

test.each([
  ['is completed without them once the horse was taken from the rider', 'NOT_YOUR_HORSE', 'a completed', {}],
  ['is completed without them once the right to the horse was lowered', 'NOT_ALLOWED', 'a completed', {}],
  ['is kept with them for any other reason', 'INVALID_POINTS', 'a savePoints 1', { a: 1 }],
])('a ride whose last points the hub refuses %s', async (_, reason, lastSaid, left) => {
  const ride = await underWay('a');
  hubs.made[0]?.onConnected({ connectionId: 'rider' });
  hubs.answer = (what) => what.includes('savePoints') && Promise.reject(new Error(reason));
  await fixAfter(3000, 2);
  await ride.end();
  expect(hubs.said.slice(-2)).toEqual([lastSaid, 'a stop']);
  expect(await kept()).toEqual(left);
});

describe('a ride that is quit out of reach', () => {
  beforeEach(async () => {
    const ride = await underWay('a');
    hubs.answer = (what) => what.includes('savePoints') && away();
    await fixAfter(3000, 2);
    await fixAfter(3000, 3);
    await ride.end();
    expect(await kept()).toEqual({ a: 2 });
    expect(hubs.said).not.toContain('a completed');
    hubs.said = [];
    hubs.answer = () => undefined;
  });

  const wholeEnd = ['a start', 'a savePoints 2 3', 'a completed', 'a stop'];

  it('is kept through failures at the next sign-in and at returns to the app, until the hub has taken it', async () => {
    hubs.answer = away;
    await UnfinishedGpsTracker.finishInterruptedGpsIfExists();
    hubs.answer = (what) => what.includes('savePoints') && away();
    await comeBack();
    expect([hubs.said, await kept()]).toEqual([['a start', 'a stop'], { a: 2 }]);
    hubs.said = [];
    hubs.answer = (what) => what.includes('completed') && away();
    await comeBack();
    hubs.answer = () => undefined;
    await comeBack();
    await comeBack();
    const inTwoTries = ['a start', 'a savePoints 2 3', 'a stop', 'a start', 'a completed', 'a stop'];
    expect([hubs.said, await kept()]).toEqual([inTwoTries, {}]);
  });

  it.each([403, 404])('is forgotten once the hub lets its rider in no more (%d)', async (status) => {
    serve(() => ({ status }));
    await UnfinishedGpsTracker.finishInterruptedGpsIfExists();
    expect(await kept()).toEqual({});
  });

  it('goes on with its points when it is taken up again, and is left alone meanwhile', async () => {
    const again = await underWay('a');
    expect(hubs.said).toEqual(['a start', 'a savePoints 2 3 1']);
    await comeBack();
    expect([hubs.said.slice(2), await kept()]).toEqual([[], { a: 0 }]);
    await again.end();
  });

  it('is completed beside the next one', async () => {
    const next = await underWay('b');
    await comeBack();
    expect(hubs.said.filter((what) => what.startsWith('a'))).toEqual(wholeEnd);
    expect(await kept()).toEqual({ b: 0 });
    await next.end();
  });

  it('waits for its rider while somebody else uses the phone', async () => {
    signIn('lisa');
    await UnfinishedGpsTracker.finishInterruptedGpsIfExists();
    await (await underWay('b')).end();
    await comeBack();
    expect(hubs.said.filter((what) => what.startsWith('a'))).toEqual([]);
    signIn('anna');
    await UnfinishedGpsTracker.finishInterruptedGpsIfExists();
    expect(hubs.said.slice(-4)).toEqual(wholeEnd);
  });
});

test('a rider who is signed out in the woods gets her last points sent when she is back', async () => {
  const ride = await underWay('a');
  await fixAfter(1, 2);
  hubs.answer = (what) => what.includes('savePoints') && away();
  signIn();
  await ride.end();
  await pass();
  hubs.answer = () => undefined;
  signIn('anna');
  await UnfinishedGpsTracker.finishInterruptedGpsIfExists();
  expect(hubs.said.slice(-3)).toEqual(['a savePoints 2', 'a completed', 'a stop']);
});

test('a ride that could not begin leaves nothing to be completed: its event could be ridden no more', async () => {
  hubs.answer = away;
  const ride = record('a');
  await pass();
  await ride.end();
  hubs.answer = () => undefined;
  await comeBack();
  expect([hubs.said, await kept()]).toEqual([[], {}]);
});

test('a ride that starts while the last one ends lets it end first', async () => {
  const first = await underWay('a');
  await fixAfter(1, 2);
  hubs.answer = () => new Promise((resolve) => setTimeout(resolve, 100));
  const ended = first.end();
  const second = record('b');
  await pass(1000);
  await ended;
  expect(hubs.said.slice(2)).toEqual(['a savePoints 2', 'a completed', 'a stop', 'b start']);
  expect(await kept()).toEqual({ b: 0 });
  hubs.answer = () => undefined;
  await second.end();
});

test('a ride that is left while it connects never watches the position', async () => {
  progress = noProgress;
  await record('a').end();
  await fixAfter(60_000, 1);
  expect(progress).toBe(noProgress);
  expect(hubs.said).toEqual(['a start', 'a completed', 'a stop']);
});

test("neither a look at a friend's ride nor a sign-in disturbs the running one", async () => {
  const ride = await underWay('a');
  const viewer = createViewerConnection();
  const onCompleted = jest.fn();
  GpsTrackerConnection.completedEmitter.addListener(onCompleted);
  await viewer.connect({ horseEventId: 'friend', actorType: 'subscriber' });
  hubs.made[1]?.handlers.get('completed')?.(undefined as never);
  await viewer.disconnect('friend');
  await UnfinishedGpsTracker.finishInterruptedGpsIfExists();
  await fixAfter(3000, 2);
  expect(hubs.said.slice(2)).toEqual(['friend start', 'friend stop', 'a savePoints 2']);
  expect(onCompleted).toHaveBeenCalledTimes(1);
  expect(await kept()).toEqual({ a: 0 });
  await ride.end();
});

test.each([
  ['an exact fix replaces an exact one in the same moment', 0, 0, 0, 1],
  ['a fix without accuracy counts as exact', 10, 1000, Number.NaN, 1],
  ['an equal fix meets the estimate halfway', 10, 0, 10, 0.5],
  ['a poor fix moves it a little', 5, 3000, 30, 0.1],
])('smoothing: %s', (_, firstAccuracy, ms, accuracy, expected) => {
  const filter = new KalmanFilter();
  filter.processNewCoordinates(0, 0, firstAccuracy, 1000);
  filter.processNewCoordinates(1, -1, accuracy, 1000 + ms);
  expect([filter.predictedLatitude, filter.predictedLongitude]).toEqual([
    expect.closeTo(expected),
    expect.closeTo(-expected),
  ]);
});
