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

it('takes nothing for the result before the server has answered: without a connection every list is empty', async () => {
  const results: number[] = [];
  documentDb.watch(['chats', 'a_b', 'messages'], {}, ({ length }) => results.push(length), jest.fn());
  await new Promise((resolve) => setTimeout(resolve));
  tellOf({ uid: 'r1' });
  const [, , tell] = mockOnSnapshot.mock.lastCall as [unknown, unknown, (snapshot: object) => void];
  const message = { id: 'm1', data: () => ({ text: 'Hi' }) };
  tell({ docs: [], metadata: { fromCache: true } });
  expect(results).toEqual([]);
  tell({ docs: [message], metadata: { fromCache: false } });
  // Written since without a connection.
  tell({ docs: [message, message], metadata: { fromCache: true } });
  expect(results).toEqual([1, 2]);
});
