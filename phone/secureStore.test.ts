import { Platform } from 'react-native';

const mockFiles = new Map<string, string>();
jest.mock('@/platform/key-value', () => ({
  keyValueStore: {
    get: async (key: string) => mockFiles.get(key) ?? null,
    set: async (key: string, text: string) => mockFiles.set(key, text),
  },
}));
jest.mock('@/platform/uuid', () => ({ newUuid: () => String(Math.random()) }));

const mockKeychain = new Map<string, string>();
const mockSpoiltKeys = new Set<string>();
const mockKeep = jest.fn((place: string, text: string) => void mockKeychain.set(place, text));
jest.mock('expo-secure-store', () => {
  const place = (name: string, { keychainService = 'app' }) => {
    if (mockSpoiltKeys.has(keychainService)) throw new Error('Invalid key blob');
    return `${keychainService} ${name}`;
  };
  return {
    getItemAsync: async (name: string, options: object) => mockKeychain.get(place(name, options)) ?? null,
    setItemAsync: async (name: string, text: string, options: object) => mockKeep(place(name, options), text),
    deleteItemAsync: async (name: string, options: object) => mockKeychain.delete(place(name, options)),
  };
});

const startApp = () => {
  let store: typeof import('@/platform/secure-store') | undefined;
  jest.isolateModules(() => {
    store = require('@/platform/secure-store');
  });
  if (!store) throw new Error('Not loaded.');
  return store.secureStore;
};

test('a sign-in stays from start to start, and ends when the app is deleted', async () => {
  await startApp().set('token', 'secret');
  expect(await startApp().get('token')).toBe('secret');

  // Deleting the app takes its files. Android takes the secure entries too, an iPhone keeps them.
  mockFiles.clear();
  if (Platform.OS === 'android') mockKeychain.clear();
  expect(await startApp().get('token')).toBeNull();
});

test('a passing refusal costs no other entry', async () => {
  await startApp().set('token', 'secret');
  mockKeep.mockImplementationOnce(() => {
    throw new Error('Busy');
  });
  await startApp().set('password', 'ride');
  expect([await startApp().get('token'), await startApp().get('password')]).toEqual(['secret', 'ride']);
});

test('an Android phone that has lost its key makes a new one, an iPhone keeps what it refuses to change', async () => {
  await startApp().set('token', 'secret');
  for (const place of mockKeychain.keys()) mockSpoiltKeys.add(place.split(' ')[0] ?? '');
  await expect(startApp().get('token')).rejects.toThrow('Invalid key blob');

  await startApp()
    .set('token', 'new secret')
    .catch(() => mockSpoiltKeys.clear());
  expect(await startApp().get('token')).toBe(Platform.OS === 'android' ? 'new secret' : 'secret');
});
