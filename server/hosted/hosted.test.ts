import type { WebSocket } from 'ws';
import { friendSignIn, newTrainerSignIn } from '../database/accounts';
import { friendId, riderId, trainerId } from '../database/seedIds';
import { TestServer } from '../testServer';

const chatId = `${trainerId}_${riderId}`;
const messages = ['chats', chatId, 'messages'];

let server: TestServer;
beforeEach(async () => {
  server = await TestServer.start();
});
afterEach(() => server.app.close());

/** Sends, and waits for the next message after it. */
const talk = (socket: WebSocket) => ({
  next: () => new Promise<unknown>((resolve) => socket.once('message', (data) => resolve(JSON.parse(String(data))))),
  ask(request: object) {
    const answer = this.next();
    socket.send(JSON.stringify(request));
    return answer;
  },
});

const documentsOf = async (person: Awaited<ReturnType<TestServer['rider']>>) => {
  const { customToken } = (await person('POST', '/users/firebase/tokens')).json();
  const channel = talk(await server.app.injectWS('/hosted/documents'));
  expect(await channel.ask({ id: 0, do: 'signIn', token: customToken })).toEqual({ id: 0, result: null });
  return channel;
};

test('a message reaches the other person while they watch the chat', async () => {
  const [rider, trainer] = [await documentsOf(await server.rider()), await documentsOf(await server.trainer())];
  const query = { path: messages, orderBy: { field: 'createdAt', descending: true }, limit: 1 };
  expect(await trainer.ask({ id: 1, do: 'watch', query })).toMatchObject({ id: 1, result: [{ id: 'second' }] });

  const change = trainer.next();
  const data = { _id: 'm', text: 'Thanks!', createdAt: { $timestamp: Date.now() }, user: { _id: riderId } };
  await rider.ask({ id: 1, do: 'set', path: [...messages, 'third'], data });
  expect(await change).toEqual({ watch: 1, result: [{ id: 'third', data }] });
});

test('one nested field of a message can be answered, nothing else of it changed', async () => {
  const trainer = await documentsOf(await server.trainer());
  const path = [...messages, 'first'];
  await trainer.ask({ id: 1, do: 'update', path, fields: { 'question.answer': 'YES' } });
  expect(await trainer.ask({ id: 2, do: 'get', path })).toMatchObject({
    result: { data: { question: { answer: 'YES' }, user: { _id: riderId } } },
  });
  expect(await trainer.ask({ id: 3, do: 'update', path, fields: { text: 'I never said that' } })).toMatchObject({
    error: { code: 'permission-denied' },
  });
});

test.each([
  ['a chat of others', { do: 'get', path: ['chats', 'someone_else'] }],
  ['the messages of others', { do: 'watch', query: { path: ['chats', `${trainerId}_${friendId}`, 'messages'] } }],
  ['a chat that names three people', { do: 'set', path: ['chats', `${trainerId}_${friendId}_${riderId}`], data: {} }],
  ["another person's visits", { do: 'get', path: ['visitedChats', trainerId, 'chats', chatId] }],
  ['a message in the name of the other', { do: 'set', path: [...messages, 'x'], data: { user: { _id: trainerId } } }],
  ['an analysis status', { do: 'set', path: ['analysesStatuses', 'a'], data: { userId: riderId } }],
])('refused: %s', async (_name, request) => {
  const rider = await documentsOf(await server.rider());
  expect(await rider.ask({ id: 1, ...request })).toMatchObject({ id: 1, error: { code: 'permission-denied' } });
});

test("a chat shows the trainer a rider's horses only once the rider has written in it", async () => {
  const trainer = await server.as(newTrainerSignIn);
  const { id } = (await trainer('GET', '/users/me')).json();
  const countHorses = async () => (await trainer('GET', `/trainingDiary/horses/owned/${friendId}`)).json().length;
  const chat = ['chats', `${id}_${friendId}`];
  const messageOf = (_id: string) => ({ id: 2, do: 'set', path: [...chat, 'messages', _id], data: { user: { _id } } });

  const ofTrainer = await documentsOf(trainer);
  await ofTrainer.ask({ id: 1, do: 'set', path: chat, data: { riderId: friendId, trainerId: id } });
  await ofTrainer.ask(messageOf(id));
  expect(await countHorses()).toBe(0);
  await (await documentsOf(await server.as(friendSignIn))).ask(messageOf(friendId));
  expect(await countHorses()).toBe(2);
});

test('without a valid token nothing can be read', async () => {
  const channel = talk(await server.app.injectWS('/hosted/documents'));
  const code = 'unauthenticated';
  expect(await channel.ask({ id: 1, do: 'signIn', token: 'e30.made-up' })).toMatchObject({ error: { code } });
  expect(await channel.ask({ id: 2, do: 'get', path: ['chats', chatId] })).toMatchObject({ error: { code } });
});

test('a chat notice reaches the phones tagged with its receiver that allow notifications', async () => {
  const phone = async (deviceId: string, requests: object[]) => {
    const channel = talk(await server.app.injectWS('/hosted/push'));
    /** Answered after everything that was sent before it. */
    const register = () => channel.ask({ do: 'register', deviceId });
    await register();
    for (const request of requests) void channel.ask(request);
    await register();
    return { next: channel.next(), register };
  };
  const tags = { trainer_id: trainerId };
  const allowing = await phone('phone-that-allows', [{ do: 'optIn' }, { do: 'addTags', tags }]);
  const silent = await phone('phone-that-is-silent', [{ do: 'addTags', tags }]);
  const retagged = await phone('phone-of-somebody-else', [
    { do: 'optIn' },
    { do: 'addTags', tags },
    { do: 'removeTags', keys: ['trainer_id'] },
  ]);

  const notice = { createdAt: '2026-01-01T10:00:00.000Z', messageText: 'Hi', recieverId: trainerId };
  await (await server.rider())('POST', '/chat/sendChatNotification', { ...notice, recieverRole: 'Trainer' });
  expect(await allowing.next).toEqual({
    notification: {
      id: expect.any(String),
      title: 'Anna Svensson',
      body: 'Hi',
      additionalData: { chatId, messageText: 'Hi', createdAt: notice.createdAt },
    },
  });
  for (const { next, register } of [silent, retagged]) {
    await register();
    expect(await next).toHaveProperty('registered');
  }
});
