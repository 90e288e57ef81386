import { day } from '../database/time';
import { TestServer } from '../testServer';

let server: TestServer;
beforeEach(async () => {
  server = await TestServer.start();
});
afterEach(() => {
  jest.restoreAllMocks();
  return server.app.close();
});

type Person = Awaited<ReturnType<TestServer['as']>>;

const earnedBy = async (person: Person) =>
  (await person('GET', '/achievements'))
    .json<{ id: string; obtained: string | null }[]>()
    .filter(({ obtained }) => obtained);

test('the tenth logged training earns a rosette, once, and it outlasts the training', async () => {
  const signIn = { role: 'Rider', email: 'moa@example.com', password: 'first-ride' } as const;
  const payload = { ...signIn, type: signIn.role, name: 'Moa Ek', country: 'Sweden' };
  await server.app.inject({ method: 'POST', url: '/users', payload });
  const moa = await server.as(signIn);
  const horseId = (await moa('POST', '/trainingDiary/horses', { name: 'Dimma' })).json();
  const start = new Date(Date.now() - day).toISOString();
  const add = async (kind: string) =>
    (await moa('POST', `/trainingDiary/event/${kind}`, { horseId, start, duration: 30, trainingType: 4 })).json();
  const ids = async () => (await earnedBy(moa)).map(({ id }) => id);

  await add('planned');
  expect(await ids()).toEqual([]);
  for (let count = 0; count < 9; count += 1) await add('logged');
  expect(await ids()).toEqual(['1_logged_event']);
  const tenth = await add('logged');
  expect(await ids()).toEqual(['1_logged_event', '10_logged_events']);

  const earned = await earnedBy(moa);
  await moa('DELETE', `/trainingDiary/event/${tenth.id}`);
  expect(await earnedBy(moa)).toEqual(earned);
});

test("a rider's own disciplines come first, and each finds those who teach it", async () => {
  const rider = await server.rider();
  await rider('PUT', '/users/me', { interests: [5] });
  expect((await rider('GET', '/suggestion/disciplines')).json()[0].displayName).toBe('Icelandic horses');

  const { featuredTrainers } = (await rider('GET', '/suggestion/disciplines/5')).json();
  expect(featuredTrainers).toMatchObject([
    { competences: expect.arrayContaining([expect.objectContaining({ name: 'Icelandic horses' })]) },
  ]);
  expect((await rider('GET', '/suggestion/trainers')).json()).toEqual(featuredTrainers);
  expect((await rider('GET', '/suggestion/disciplines/99')).statusCode).toBe(404);
});
