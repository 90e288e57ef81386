/*
 * Checks who gets a token for a live session, what the session parameters say about a recording,
 * and what the hosted room tells those who join. The tests share one server and its seeded
 * records, so the recording started in the second test stays in the records for the third.
 */
import { once } from 'node:events';
import { TestServer } from '../testServer';

let server: TestServer;
beforeAll(async () => {
  server = await TestServer.start();
  // The plugins must be loaded before injectWS can open a socket.
  await server.app.ready();
});
afterAll(() => server.app.close());

const lesson = 'lesson-seeded-soon';
type Caller = Awaited<ReturnType<TestServer['rider']>>;
const askToken = (call: Caller, sessionId: string) => call('GET', `/training-sessions/${sessionId}/token`);

const join = async (sessionId: string, token: string) => {
  const socket = await server.app.injectWS('/hosted/live');
  const told: { event: string; connection?: { data: string } }[] = [];
  // Listening starts before the join is sent, so no reply is missed.
  socket.on('message', (message) => told.push(JSON.parse(message.toString())));
  socket.send(JSON.stringify({ do: 'join', sessionId, token }));
  // Counts from the first message on, not from the last call: hear(2) after hear(1) waits for one
  // more and returns both.
  const hear = async (count: number) => {
    while (told.length < count) await once(socket, 'message');
    return told;
  };
  return { socket, hear };
};

it("gives tokens for one's own accepted digital lessons and test sessions alone", async () => {
  const [rider, trainer] = [await server.rider(), await server.trainer()];
  const { id } = (await rider('POST', '/training-sessions')).json();
  const answers = await Promise.all([
    askToken(rider, id),
    askToken(trainer, id),
    askToken(trainer, lesson),
    askToken(trainer, 'lesson-seeded-second-trainer'),
    askToken(rider, 'lesson-seeded-accepted'),
  ]);
  // In order: the rider's own test session, the same one asked for by somebody else, the trainer's
  // own lesson, another trainer's lesson, and a booking that is no accepted training.
  expect(answers.map(({ statusCode }) => statusCode)).toEqual([200, 404, 200, 403, 409]);
});

it('names the running recording in the parameters', async () => {
  const rider = await server.rider();
  const archiveId = async () =>
    (await rider('GET', `/training-sessions/stream/${lesson}/getParameters`)).json().archiveId;
  expect(await archiveId()).toBeNull();
  const { id } = (await rider('POST', `/training-sessions/${lesson}/archive`, { name: 'Erik' })).json();
  expect(await archiveId()).toBe(id);
});

it("lets nobody in with another session's token, and introduces those who are in", async () => {
  const riderToken = (await askToken(await server.rider(), lesson)).json().token;
  const intruder = await join('lesson-seeded-student-digital', riderToken);
  // 1008 is the WebSocket close code for a policy violation.
  expect((await once(intruder.socket, 'close'))[0]).toBe(1008);

  const rider = await join(lesson, riderToken);
  // Waiting here makes sure the rider is in before the trainer joins, so the second message is the
  // trainer's introduction.
  await rider.hear(1);
  await join(lesson, (await askToken(await server.trainer(), lesson)).json().token);
  const [, introduced] = await rider.hear(2);
  expect(JSON.parse(introduced?.connection?.data ?? '')).toEqual({
    type: 'Trainer',
    name: 'Erik Lundgren',
    photo: expect.stringMatching(/^http/),
  });
});
