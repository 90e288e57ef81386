type Person = { uid: string } | null;

const mockListeners = new Set<(person: Person) => void>();
const mockOnSnapshot = jest.fn((..._: unknown[]) => () => {});

let mockSignIn = async () => {};

jest.mock('firebase/app', () => ({ initializeApp: () => ({}) }));
jest.mock('firebase/auth', () => ({
  initializeAuth: () => ({ signOut: async () => {} }),
  signInWithCustomToken: () => mockSignIn(),
  onAuthStateChanged: (_: unknown, listener: (person: Person) => void) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));
jest.mock('firebase/firestore', () => ({
  initializeFirestore: () => ({}),
  doc: () => ({}),
  collection: () => ({}),
  query: () => ({}),
  orderBy: () => ({}),
  limit: () => ({}),
  onSnapshot: mockOnSnapshot,
}));

const { documentDb } = jest.requireActual<typeof import('.')>('./index.ts');

const tellOf = (person: Person) => {
  for (const listener of [...mockListeners]) listener(person);
};

it('starts a watch once somebody has signed in, unless it was stopped before', async () => {
  const stop = documentDb.watchDoc(['analysesStatuses', 'stopped'], jest.fn(), jest.fn());
  documentDb.watchDoc(['analysesStatuses', 'a1'], jest.fn(), jest.fn());
  await new Promise((resolve) => setTimeout(resolve));
  tellOf(null);
  expect(mockOnSnapshot).not.toHaveBeenCalled();
  stop();
  tellOf({ uid: 'r1' });
  tellOf({ uid: 'r1' });
  expect(mockOnSnapshot).toHaveBeenCalledTimes(1);
});

it("leaves the next person's watch alone while the former one still comes in, to be signed out at once", async () => {
  mockOnSnapshot.mockClear();
  let comeIn = () => {};
  mockSignIn = () => new Promise((resolve) => (comeIn = resolve));
  const signingIn = documentDb.signInWithToken('former');
  await new Promise((resolve) => setTimeout(resolve));
  const signingOut = documentDb.signOut();
  documentDb.watchDoc(['chats', 'next'], jest.fn(), jest.fn());
  await new Promise((resolve) => setTimeout(resolve));
  tellOf({ uid: 'former' });
  comeIn();
  await Promise.all([signingIn, signingOut]);
  expect(mockOnSnapshot).not.toHaveBeenCalled();
  tellOf({ uid: 'next' });
  expect(mockOnSnapshot).toHaveBeenCalledTimes(1);
});

type Tell = (snapshot: { docs: object[]; metadata: { fromCache: boolean } }) => void;

const lastTell = () => mockOnSnapshot.mock.lastCall?.[2] as Tell;
const message = { id: 'm1', data: () => ({ text: 'Hi' }) };
const messages = ['chats', 'a_b', 'messages'];

it('takes nothing for the result before the server has answered: without a connection every list is empty', async () => {
  const results: number[] = [];
  documentDb.watch(messages, {}, ({ length }) => results.push(length), jest.fn());
  await new Promise((resolve) => setTimeout(resolve));
  tellOf({ uid: 'r1' });
  const tell = lastTell();
  tell({ docs: [], metadata: { fromCache: true } });
  expect(results).toEqual([]);
  tell({ docs: [message], metadata: { fromCache: false } });
  // Written since without a connection.
  tell({ docs: [message, message], metadata: { fromCache: true } });
  expect(results).toEqual([1, 2]);
});

it('asks through a short failure of the connection, but not for ever', async () => {
  jest.useFakeTimers();
  const [found, missed] = [documentDb.newest(messages, 'createdAt', 1), documentDb.query(messages, {})];
  const failure = expect(missed).rejects.toThrow('does not answer');
  await jest.advanceTimersByTimeAsync(0);
  const [first, second] = mockOnSnapshot.mock.calls.slice(-2).map(([, , tell]) => tell as Tell);
  for (const tell of [first, second]) tell?.({ docs: [], metadata: { fromCache: true } });
  first?.({ docs: [message], metadata: { fromCache: false } });
  expect(await found).toMatchObject([{ id: 'm1' }]);
  await jest.advanceTimersByTimeAsync(20_000);
  await failure;
  jest.useRealTimers();
});
