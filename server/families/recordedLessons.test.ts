import { friendSignIn } from '../database/accounts';
import { TestServer } from '../testServer';

const SESSIONS = '/training-sessions';

let server: TestServer;
beforeAll(async () => {
  server = await TestServer.start();
});
afterAll(() => server.app.close());

it('records a lesson once, lists the clip when it has stopped, and lets only its rider at it', async () => {
  const [anna, lisa] = await Promise.all([server.rider(), server.as(friendSignIn)]);
  const start = (person: typeof anna, lesson = 'seeded-soon') =>
    person('POST', `${SESSIONS}/lesson-${lesson}/archive`, { name: 'Erik' });
  const { id } = (await start(anna)).json();
  const listedFor = async (person: typeof anna) =>
    (await person('GET', `${SESSIONS}/archive/all`)).json().sessions.find((one: { id: string }) => one.id === id);
  const statusOf = async (person: typeof anna, action: string) =>
    (await person('POST', `${SESSIONS}/archive/${id}/${action}`)).statusCode;

  expect((await start(anna)).json()).toEqual({ id });
  expect([(await start(lisa)).statusCode, (await start(anna, 'seeded-accepted')).statusCode]).toEqual([403, 409]);
  expect(await listedFor(anna)).toBeUndefined();

  expect([await statusOf(lisa, 'stop'), await statusOf(anna, 'delete'), await statusOf(anna, 'stop')]).toEqual([
    404, 409, 200,
  ]);
  const clip = await server.app.inject(new URL((await listedFor(anna)).url).pathname);
  expect(clip.headers['content-type']).toBe('video/mp4');
  expect(await listedFor(lisa)).toBeUndefined();

  expect([await statusOf(lisa, 'delete'), await statusOf(anna, 'delete')]).toEqual([404, 200]);
  expect(await listedFor(anna)).toBeUndefined();
});
