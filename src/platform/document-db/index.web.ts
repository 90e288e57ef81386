import type { DocumentData, DocumentDb, DocumentQuery, StoredDocument } from './contract';
import { DocumentConnection } from './documentConnection';
import { readData, type WireData, writeData } from './wire';

export type { DocumentData, DocumentValue, StoredDocument } from './contract';

const connection = new DocumentConnection();

type WireDocument = { id: string; data: WireData };

const asDocuments = (result: unknown): StoredDocument[] =>
  (result as WireDocument[]).map(({ id, data }) => ({ id, data: readData(data) }));

const asData = (result: unknown): DocumentData | undefined => {
  const document = result as WireDocument | null;
  return document ? readData(document.data) : undefined;
};

const queryOf = (path: string[], query: DocumentQuery) => ({ path, ...query });

export const documentDb: DocumentDb = {
  signInWithToken: (token) => connection.open(token),
  signOut: async () => connection.close(),
  newest: (path, field, limit) => documentDb.query(path, { orderBy: { field, descending: true }, limit }),
  query: async (path, query) => asDocuments(await connection.read({ do: 'query', query: queryOf(path, query) })),
  getDoc: async (path) => asData(await connection.read({ do: 'get', path })),
  watch: (path, query, onResult, onError) =>
    connection.watch({
      request: { do: 'watch', query: queryOf(path, query) },
      onResult: (result) => onResult(asDocuments(result)),
      onError,
    }),
  watchDoc: (path, onResult, onError) =>
    connection.watch({
      request: { do: 'watchDocument', path },
      onResult: (result) => onResult(asData(result)),
      onError,
    }),
  set: async (path, data) => {
    await connection.write({ do: 'set', path, data: writeData(data) });
  },
  add: async (path, data) => {
    const id = crypto.randomUUID();
    const document = [...path, id];
    try {
      await documentDb.set(document, data);
    } catch (error) {
      // When the first answer got lost, the second sending is refused as a replacement of what is already there.
      const stored = await documentDb.getDoc(document).catch(() => undefined);
      if (!stored) throw error;
    }
    return id;
  },
  update: async (path, fields) => {
    await connection.write({ do: 'update', path, fields: writeData(fields) });
  },
};
