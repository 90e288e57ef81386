import type { DocumentSnapshot, Query, QuerySnapshot } from 'firebase/firestore';
import { inTime } from '../in-time';
import { createSerialExecutor } from '../serial-executor';
import type { DocumentData, DocumentDb, DocumentQuery, DocumentValue, StoredDocument } from './contract';

export type { DocumentData, DocumentValue, StoredDocument } from './contract';

/** A connection that fails is tried again within this time. */
const LONGEST_WAIT_MS = 20_000;

const load = async () => {
  const [{ initializeApp }, auth, store] = await Promise.all([
    import('firebase/app'),
    import('firebase/auth'),
    import('firebase/firestore'),
  ]);
  const app = initializeApp({
    apiKey: process.env.EXPO_PUBLIC_FIREBASE_API_KEY,
    projectId: process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID,
    appId: process.env.EXPO_PUBLIC_FIREBASE_APP_ID,
  });
  // The API server hands out a new token at each start, so nothing needs to stay on the phone.
  const user = auth.initializeAuth(app, { persistence: auth.inMemoryPersistence });
  return { auth, user, store, db: store.initializeFirestore(app, { ignoreUndefinedProperties: true }) };
};

type Service = Awaited<ReturnType<typeof load>>;

let loading: Promise<Service> | undefined;

const service = () => {
  loading ??= load().catch((error) => {
    loading = undefined;
    throw error;
  });
  return loading;
};

const watches = new Set<() => void>();
let openSignOuts = 0;

const collectionAt = ({ store, db }: Service, [first = '', ...rest]: string[]) => store.collection(db, first, ...rest);

const documentAt = ({ store, db }: Service, [first = '', ...rest]: string[]) => store.doc(db, first, ...rest);

const firestoreQuery = (loaded: Service, path: string[], { where = [], orderBy, limit }: DocumentQuery): Query => {
  const { store } = loaded;
  return store.query(
    collectionAt(loaded, path),
    ...where.map(({ field, equals }) => store.where(field, '==', equals)),
    ...(orderBy ? [store.orderBy(orderBy.field, orderBy.descending ? 'desc' : 'asc')] : []),
    ...(limit ? [store.limit(limit)] : []),
  );
};

const isTimestamp = (value: object): value is { toDate(): Date } =>
  'toDate' in value && typeof value.toDate === 'function';

const readValue = (value: unknown): DocumentValue => {
  if (typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean') return value;
  if (Array.isArray(value)) return value.map(readValue);
  if (typeof value !== 'object' || value === null) return null;
  return isTimestamp(value) ? value.toDate() : readData(value);
};

const readData = (data: object): DocumentData =>
  Object.fromEntries(Object.entries(data).map(([field, value]) => [field, readValue(value)]));

const readAll = (snapshot: QuerySnapshot): StoredDocument[] =>
  snapshot.docs.map((document) => ({ id: document.id, data: readData(document.data()) }));

type Follow<Result> = (onResult: (result: Result) => void, onError: (error: Error) => void) => () => void;

// Without them nobody hears that the server has nothing either.
const withMetadata = { includeMetadataChanges: true };

/** Without a connection the service would first tell of what it holds, which is mostly nothing. */
const onceServerAnswers = <Snapshot extends { metadata: { fromCache: boolean } }>(hear: (news: Snapshot) => void) => {
  let hasAnswered = false;
  return (snapshot: Snapshot) => {
    hasAnswered ||= !snapshot.metadata.fromCache;
    if (hasAnswered) hear(snapshot);
  };
};

const followAll =
  (loaded: Service, path: string[], query: DocumentQuery): Follow<StoredDocument[]> =>
  (onResult, onError) => {
    const hear = onceServerAnswers((snapshot: QuerySnapshot) => onResult(readAll(snapshot)));
    return loaded.store.onSnapshot(firestoreQuery(loaded, path, query), withMetadata, hear, onError);
  };

const followOne =
  (loaded: Service, path: string[]): Follow<DocumentData | undefined> =>
  (onResult, onError) => {
    const hear = onceServerAnswers((snapshot: DocumentSnapshot) => {
      const data = snapshot.data();
      onResult(data && readData(data));
    });
    return loaded.store.onSnapshot(documentAt(loaded, path), withMetadata, hear, onError);
  };

const firstResult = <Result>(follow: Follow<Result>) => {
  let stop = () => {};
  const result = new Promise<Result>((resolve, reject) => {
    stop = follow(resolve, reject);
  });
  return inTime(result, LONGEST_WAIT_MS, new Error('The document database does not answer.')).finally(() => stop());
};

/** Waits for the sign-in, before which the service refuses a watch for good. */
const startWatch = (begin: (loaded: Service) => () => void, onError: (error: Error) => void) => {
  let end: (() => void) | undefined;
  let isStopped = false;
  const stop = () => {
    isStopped = true;
    watches.delete(stop);
    end?.();
  };
  watches.add(stop);
  service()
    .then((loaded) => {
      if (isStopped) return;
      const stopWaiting = loaded.auth.onAuthStateChanged(loaded.user, (person) => {
        // Until the former person is signed out, the service would refuse the next one's watch.
        if (!person || openSignOuts > 0) return;
        stopWaiting();
        end = begin(loaded);
      });
      end = stopWaiting;
    })
    .catch(onError);
  return stop;
};

/** A slow sign-in must not end up behind the sign-out that was meant to undo it. */
const inTurn = createSerialExecutor();

export const documentDb: DocumentDb = {
  signInWithToken: (token) =>
    inTurn(async () => {
      const { auth, user } = await service();
      await auth.signInWithCustomToken(user, token);
    }),
  signOut: async () => {
    for (const stop of [...watches]) stop();
    openSignOuts += 1;
    await inTurn(async () => {
      if (loading) await (await loading).user.signOut();
    }).finally(() => {
      openSignOuts -= 1;
    });
  },
  newest: (path, field, limit) => documentDb.query(path, { orderBy: { field, descending: true }, limit }),
  query: async (path, query) => firstResult(followAll(await service(), path, query)),
  getDoc: async (path) => firstResult(followOne(await service(), path)),
  watch: (path, query, onResult, onError) =>
    startWatch((loaded) => followAll(loaded, path, query)(onResult, onError), onError),
  watchDoc: (path, onResult, onError) => startWatch((loaded) => followOne(loaded, path)(onResult, onError), onError),
  set: async (path, data) => {
    const loaded = await service();
    await loaded.store.setDoc(documentAt(loaded, path), data);
  },
  add: async (path, data) => {
    const loaded = await service();
    return (await loaded.store.addDoc(collectionAt(loaded, path), data)).id;
  },
  update: async (path, fields) => {
    const loaded = await service();
    await loaded.store.updateDoc(documentAt(loaded, path), fields);
  },
};
