import { type HubConnection, HubConnectionBuilder, LogLevel } from '@microsoft/signalr';
import { friendSignIn, newTrainerSignIn, riderSignIn } from '../../database/accounts';
import { friendId, horseIds, rideEventId, riderId } from '../../database/seedIds';
import { TestServer } from '../../testServer';

const point = (latitude: number, speedKph = 10) => ({
  latitude,
  longitude: 17,
  speedKph,
  headingDeg: null,
  accuracyM: 5,
  deltaDistanceKm: 0.1,
});

let server: TestServer;
let address: string;
let lisa: Awaited<ReturnType<TestServer['as']>>;
let eventId: string;
let hubs: HubConnection[];

beforeEach(async () => {
  server = await TestServer.start();
  address = await server.app.listen({ host: '127.0.0.1', port: 0 });
  lisa = await server.as(friendSignIn);
  eventId = (await lisa('POST', `/trainingDiary/event/planned/track?horseId=${horseIds.max}`)).json().id;
  hubs = [];
});
afterEach(async () => {
  await Promise.all(hubs.map((hub) => hub.stop()));
  await server.app.close();
});

const ride = (call: string, id = eventId) => `/trainingDiary/event/${id}/ride/${call}`;

const join = async (role: string, person?: Parameters<TestServer['signIn']>[0]) => {
  const token = person ? (await server.signIn(person)).access_token : '';
  const hub = new HubConnectionBuilder()
    .withUrl(`${address}/hubs/rides/${eventId}/${role}`, { accessTokenFactory: () => token })
    .configureLogging(LogLevel.None)
    .build();
  hubs.push(hub);
  const heard: unknown[] = [];
  for (const method of ['users', 'watchPoints', 'completed'])
    hub.on(method, (told) => void heard.push({ [method]: told }));
  await hub.start();
  /** What the hub sent before the answer to a call has arrived by then. */
  const allHeard = () => hub.invoke('nothing').catch(() => heard);
  return { hub, allHeard };
};

test('a ride reaches its viewers once and in order, and ends up in the figures of its event', async () => {
  const rider = await join('publisher', friendSignIn);
  const viewer = await join('subscriber', riderSignIn);
  await rider.hub.invoke('savePoints', { points: [point(59), point(59.001, 20)] });
  await rider.hub.invoke('savePoints', { points: [point(59), point(59.001, 20), point(59.002)] });
  await rider.hub.invoke('completed', {});
  await rider.hub.invoke('completed', {});
  await expect(rider.hub.invoke('savePoints', { points: [point(60)] })).rejects.toThrow('RIDE_IS_COMPLETED');

  const both = [
    { actorType: 'publisher', id: friendId, connectionId: rider.hub.connectionId },
    { actorType: 'subscriber', id: riderId },
  ];
  expect(await viewer.allHeard()).toMatchObject([
    { users: { users: both } },
    { watchPoints: { points: [point(59), point(59.001, 20)] } },
    { watchPoints: { points: [point(59.002)] } },
    { completed: {} },
  ]);
  expect(await rider.allHeard()).toMatchObject([{ users: { users: [both[0]] } }, { users: { users: both } }]);
  expect((await lisa('GET', ride('route'))).json().route).toHaveLength(3);
  expect((await lisa('GET', ride('details'))).json()).toMatchObject({
    completedDate: expect.any(String),
    horse: { name: 'Max' },
  });
  expect((await lisa('GET', `/trainingDiary/event/v2/${eventId}`)).json().rideStatistics).toMatchObject({
    distanceKm: expect.closeTo(0.3),
    maxSpeedKph: 20,
    hasUsedGpsTracker: true,
    isRouteAvailable: true,
  });
});

test('only the rider writes, and only the people of the horse look', async () => {
  const rider = await join('publisher', friendSignIn);
  await expect(rider.hub.invoke('savePoints', { points: [point(91)] })).rejects.toThrow('INVALID_POINTS');
  await expect(join('subscriber')).rejects.toThrow('401');
  await expect(join('subscriber', newTrainerSignIn)).rejects.toThrow('403');
  await expect(join('publisher', riderSignIn)).rejects.toThrow('403');
  await expect(server.app.injectWS(`/hubs/rides/${eventId}/subscriber?access_token=old`)).rejects.toThrow('401');
  const { hub } = await join('subscriber', friendSignIn);
  await expect(hub.invoke('completed', {})).rejects.toThrow('PUBLISHER_ONLY');

  const [anna, johan] = [await server.rider(), await server.as(newTrainerSignIn)];
  const answers = await Promise.all([
    anna('GET', ride('connect?actorType=publisher')),
    anna('POST', ride('share')),
    ...['connect?actorType=subscriber', 'details', 'route'].map((call) => johan('GET', ride(call))),
  ]);
  expect(answers.map(({ statusCode }) => statusCode)).toEqual([403, 403, 403, 403, 403]);
});

test.each([
  ['from whom the horse is taken', [], 'NOT_YOUR_HORSE'],
  ['whose right to the horse is lowered', [{ userId: riderId, accessLevel: 'readOnly' }], 'NOT_ALLOWED'],
])('a rider %s can end the ride and nothing else, also on a new connection', async (_, left, reason) => {
  const share = (participants: object[]) =>
    lisa('PUT', `/trainingDiary/horses/${horseIds.max}/share`, { participants });
  await share([{ userId: riderId, accessLevel: 'fullAccess' }]);
  const anna = await server.rider();
  eventId = (await anna('POST', `/trainingDiary/event/planned/track?horseId=${horseIds.max}`)).json().id;
  await (await join('publisher', riderSignIn)).hub.invoke('savePoints', { points: [point(59)] });
  await share(left);

  const connecting = () => anna('GET', ride('connect?actorType=publisher'));
  expect((await connecting()).statusCode).toBe(200);
  const { hub } = await join('publisher', riderSignIn);
  await expect(hub.invoke('savePoints', { points: [point(60)] })).rejects.toThrow(reason);
  await hub.invoke('completed', {});
  expect((await lisa('GET', ride('details'))).json().completedDate).toEqual(expect.any(String));
  expect((await connecting()).statusCode).toBe(403);
});

test('a shared link lets a stranger watch that ride and nothing more', async () => {
  const { pathname } = new URL((await lisa('POST', ride('share'))).json().shareUrl);
  const share = pathname.split('/').at(-1);
  expect((await server.app.inject(pathname)).statusCode).toBe(200);

  const stranger = await join(`subscriber?share=${share}`);
  expect(await stranger.allHeard()).toEqual([
    { users: { users: [expect.not.objectContaining({ id: expect.anything() })] } },
  ]);
  await expect(join(`publisher?share=${share}`)).rejects.toThrow('401');
  await expect(server.app.injectWS(`/hubs/rides/${rideEventId}/subscriber?share=${share}`)).rejects.toThrow('401');
});

test('the other people of the horse are invited until they decline or the ride ends', async () => {
  const [anna, johan] = [await server.rider(), await server.as(newTrainerSignIn)];
  const invitationsOf = async (person: typeof anna) =>
    (await person('GET', '/trainingDiary/event/ride/invitations')).json().invitations;
  const rider = await join('publisher', friendSignIn);
  await rider.allHeard();
  expect(await Promise.all([anna, lisa, johan].map(invitationsOf))).toEqual([
    [
      {
        horseEvent: { id: eventId },
        user: { name: expect.stringContaining('Lisa') },
        invalidateAt: expect.stringMatching(/^\d{4}-.*Z$/),
      },
    ],
    [],
    [],
  ]);
  await rider.hub.invoke('completed', {});
  expect(await invitationsOf(anna)).toEqual([]);

  eventId = (await lisa('POST', `/trainingDiary/event/planned/track?horseId=${horseIds.max}`)).json().id;
  await (await join('publisher', friendSignIn)).allHeard();
  expect((await johan('DELETE', ride('invitations'))).statusCode).toBe(403);
  expect(await invitationsOf(anna)).toHaveLength(1);
  await anna('DELETE', ride('invitations'));
  expect(await invitationsOf(anna)).toEqual([]);
});

test('the seeded ride is one that a horse could have made', async () => {
  const anna = await server.rider();
  const { rideStatistics, duration } = (await anna('GET', `/trainingDiary/event/v2/${rideEventId}`)).json();
  expect(rideStatistics.avgSpeedKph).toBeCloseTo((rideStatistics.distanceKm / duration) * 60);
  expect(rideStatistics.avgSpeedKph).toBeGreaterThan(6);
  expect(rideStatistics.maxSpeedKph).toBeLessThan(30);

  // The app draws no step under 10 m, and tells the length of what it draws.
  const { route } = (await anna('GET', `/trainingDiary/event/${rideEventId}/ride/route`)).json();
  const [first, ...steps] = route.map(({ deltaDistanceKm }: { deltaDistanceKm: number }) => deltaDistanceKm);
  expect(first).toBe(0);
  expect(Math.min(...steps)).toBeGreaterThan(0.01);
});
