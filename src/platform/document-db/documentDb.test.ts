import { randomUUID } from 'node:crypto';
import { documentDb } from './index.web';

type Sent = { id: number; do: string; [field: string]: unknown };

class FakeSocket extends EventTarget {
  static readonly OPEN = 1;
  static readonly CLOSED = 3;
  static all: FakeSocket[] = [];
  readyState = 0;
  readonly sent: Sent[] = [];

  constructor(readonly url: string) {
    super();
    FakeSocket.all.push(this);
  }
  send(text: string) {
    this.sent.push(JSON.parse(text));
  }
  close() {
    this.readyState = FakeSocket.CLOSED;
  }
  open() {
    this.readyState = FakeSocket.OPEN;
    this.dispatchEvent(new Event('open'));
  }
  drop() {
    this.readyState = FakeSocket.CLOSED;
    this.dispatchEvent(new Event('close'));
  }
  receive(message: object) {
    this.dispatchEvent(new MessageEvent('message', { data: JSON.stringify(message) }));
  }
  last(kind: string): Sent {
    const found = this.sent.findLast((message) => message.do === kind);
    if (!found) throw new Error(`"${kind}" was not sent.`);
    return found;
  }
  answer(kind: string, result: unknown = null) {
    this.receive({ id: this.last(kind).id, result });
  }
}

const latestSocket = () => {
  const socket = FakeSocket.all.at(-1);
  if (!socket) throw new Error('No connection was opened.');
  return socket;
};

const throwError = (error: Error) => {
  throw error;
};

const settled = async () => {
  await jest.advanceTimersByTimeAsync(0);
};

const signIn = async () => {
  const done = documentDb.signInWithToken('custom-token');
  latestSocket().open();
  latestSocket().answer('signIn');
  await done;
  return latestSocket();
};

const reconnect = async () => {
  latestSocket().drop();
  await jest.advanceTimersByTimeAsync(500);
  latestSocket().open();
  latestSocket().answer('signIn');
  return latestSocket();
};

const realSocket = globalThis.WebSocket;

beforeAll(() => {
  Object.defineProperty(crypto, 'randomUUID', { value: randomUUID, configurable: true });
});

beforeEach(() => {
  jest.useFakeTimers();
  FakeSocket.all = [];
  Object.assign(globalThis, { WebSocket: FakeSocket });
});

afterEach(async () => {
  await documentDb.signOut();
  jest.useRealTimers();
  Object.assign(globalThis, { WebSocket: realSocket });
});

test('signs in first and reads documents with their dates', async () => {
  const socket = await signIn();
  const newest = documentDb.newest(['chats', 'a_b', 'messages'], 'createdAt', 1);
  expect(socket.last('query').query).toEqual({
    path: ['chats', 'a_b', 'messages'],
    orderBy: { field: 'createdAt', descending: true },
    limit: 1,
  });
  socket.answer('query', [{ id: 'm1', data: { text: 'Hi', createdAt: { $timestamp: 1_700_000_000_000 } } }]);
  await expect(newest).resolves.toEqual([{ id: 'm1', data: { text: 'Hi', createdAt: new Date(1_700_000_000_000) } }]);
});

test('a refused sign-in fails, and later calls say so instead of waiting', async () => {
  const done = documentDb.signInWithToken('stale');
  latestSocket().open();
  latestSocket().receive({
    id: latestSocket().last('signIn').id,
    error: { code: 'unauthenticated', message: 'Stale' },
  });
  await expect(done).rejects.toThrow('Stale');
  await expect(documentDb.getDoc(['chats', 'a_b'])).rejects.toMatchObject({ code: 'unauthenticated' });
});

test('a watch waits for the sign-in, also for another try', async () => {
  const onResult = jest.fn();
  documentDb.watchDoc(['analysesStatuses', 'a1'], onResult, throwError);
  const refused = documentDb.signInWithToken('stale');
  latestSocket().open();
  latestSocket().receive({
    id: latestSocket().last('signIn').id,
    error: { code: 'unauthenticated', message: 'Stale' },
  });
  await expect(refused).rejects.toThrow('Stale');
  const socket = await signIn();
  socket.answer('watchDocument', { id: 'a1', data: { progress: 1 } });
  expect(onResult).toHaveBeenCalledWith({ progress: 1 });
});

test('after a lost connection it signs in again, repeats open writes and goes on watching', async () => {
  await signIn();
  const onResult = jest.fn();
  documentDb.watchDoc(['analysesStatuses', 'a1'], onResult, throwError);
  latestSocket().answer('watchDocument', { id: 'a1', data: { progress: 0.1 } });
  const write = documentDb.update(['chats', 'a_b', 'messages', 'm1'], { 'question.answer': 'yes' });

  const socket = await reconnect();
  expect(socket.sent.map((message) => message.do)).toEqual(['signIn', 'update', 'watchDocument']);
  socket.answer('update');
  await write;
  socket.receive({ watch: socket.last('watchDocument').id, result: { id: 'a1', data: { progress: 1 } } });
  expect(onResult.mock.calls).toEqual([[{ progress: 0.1 }], [{ progress: 1 }]]);
});

test('a message whose answer got lost is stored once and counts as sent', async () => {
  await signIn();
  const added = documentDb.add(['chats', 'a_b', 'messages'], { text: 'Hi' });
  const firstPath = latestSocket().last('set').path;
  const socket = await reconnect();
  expect(socket.last('set').path).toEqual(firstPath);
  socket.receive({ id: socket.last('set').id, error: { code: 'permission-denied', message: 'Missing permissions.' } });
  await settled();
  socket.answer('get', { id: 'x', data: { text: 'Hi' } });
  await expect(added).resolves.toBe((firstPath as string[]).at(-1));
});

test('reads give up when no answer comes, writes wait', async () => {
  await signIn();
  const read = expect(documentDb.getDoc(['chats', 'a_b'])).rejects.toMatchObject({ code: 'unavailable' });
  const onWritten = jest.fn();
  documentDb.set(['chats', 'a_b'], {}).then(onWritten, onWritten);
  await jest.advanceTimersByTimeAsync(60_000);
  await read;
  expect(onWritten).not.toHaveBeenCalled();
  latestSocket().answer('set');
  await settled();
  expect(onWritten).toHaveBeenCalledWith(undefined);
});
