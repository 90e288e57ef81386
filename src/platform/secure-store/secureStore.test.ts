/** @jest-environment node */
import { IDBFactory } from 'fake-indexeddb';

type Store = typeof import('./index.web');

const openStore = (): Store['secureStore'] => {
  jest.resetModules();
  return jest.requireActual<Store>('./index.web').secureStore;
};

beforeEach(() => {
  globalThis.indexedDB = new IDBFactory();
});

it('keeps a text over a restart, unreadable on the disk', async () => {
  await openStore().set('token', 'räfresh-1');
  expect(await openStore().get('token')).toBe('räfresh-1');

  const { readKey, readText } = jest.requireActual<typeof import('./database')>('./database');
  const kept = await readText('token');
  expect(Buffer.from(kept?.bytes ?? new ArrayBuffer(0)).toString('latin1')).not.toContain('fresh');
  expect((await readKey())?.extractable).toBe(false);
});

it('lets operations take effect in the order in which they were started', async () => {
  const store = openStore();
  const writes = [store.set('token', 'a'.repeat(1_000_000)), store.set('token', 'b'), store.remove('token')];
  const read = store.get('token');
  await Promise.all(writes);
  expect(await read).toBeNull();
});

it('lets two tabs that start at once read what the other wrote', async () => {
  const [one, other] = [openStore(), openStore()];
  await Promise.all([one.set('a', '1'), other.set('b', '2')]);
  expect([await one.get('b'), await other.get('a')]).toEqual(['2', '1']);
});
