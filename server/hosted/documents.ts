import type { Database } from '../database/database';
import { runQuery, withField } from './documentQueries';
import { type DocumentAction, isAllowed, isChangeable } from './documentRules';
import type { DocumentData, DocumentErrorCode, DocumentQuery, StoredDocument } from './protocol';

export class DocumentError extends Error {
  constructor(
    readonly code: DocumentErrorCode,
    message: string,
  ) {
    super(message);
  }
}

/** The hosted document database. Every operation names the user it is done for. */
export class Documents {
  private readonly listeners = new Set<(collection: string) => void>();

  constructor(private readonly database: Database) {}

  get(userId: string, path: string[]): StoredDocument | null {
    const { collection, id } = split(path);
    const data = this.collection(collection)[id];
    this.check(userId, 'read', path, data);
    return data ? { id, data } : null;
  }

  query(userId: string, query: DocumentQuery): StoredDocument[] {
    if (query.path.length % 2 === 0)
      throw new DocumentError('invalid-argument', 'A query needs the path of a collection.');
    // What lies under another's document is refused as a whole: an empty answer would pass for an empty chat.
    if (query.path.length > 1) this.check(userId, 'read', query.path, undefined);
    const readable = Object.entries(this.collection(query.path.join('/')))
      .filter(([id, data]) => isAllowed(userId, 'read', [...query.path, id], data))
      .map(([id, data]) => ({ id, data }));
    return runQuery(readable, query);
  }

  set(userId: string, path: string[], data: DocumentData): void {
    const { collection, id } = split(path);
    const action = this.collection(collection)[id] ? 'replace' : 'create';
    this.check(userId, action, path, data);
    this.write(collection, id, data);
  }

  update(userId: string, path: string[], fields: DocumentData): void {
    const { collection, id } = split(path);
    const stored = this.collection(collection)[id];
    this.check(userId, 'update', path, stored);
    if (!Object.keys(fields).every(isChangeable)) throw new DocumentError('permission-denied', 'Missing permissions.');
    if (!stored) throw new DocumentError('not-found', 'There is no such document.');
    const changed = Object.entries(fields).reduce((data, [name, value]) => withField(data, name, value), stored);
    this.write(collection, id, changed);
  }

  /** For the server's own writing: no rules. */
  write(collection: string, id: string, data: DocumentData): void {
    this.database.records.documents[collection] = { ...this.collection(collection), [id]: data };
    this.notify(collection);
  }

  remove(collection: string, id: string): void {
    const { [id]: _removed, ...others } = this.collection(collection);
    this.database.records.documents[collection] = others;
    this.notify(collection);
  }

  /** The listener hears the path of each collection that changed. */
  listen(listener: (collection: string) => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  /** After all records were replaced at once. */
  announceReset(): void {
    for (const collection of Object.keys(this.database.records.documents)) this.notify(collection);
  }

  private collection(path: string): Record<string, DocumentData> {
    return this.database.records.documents[path] ?? {};
  }

  private check(userId: string, action: DocumentAction, path: string[], data: DocumentData | undefined): void {
    if (!isAllowed(userId, action, path, data)) throw new DocumentError('permission-denied', 'Missing permissions.');
  }

  private notify(collection: string): void {
    this.database.changed();
    for (const listener of this.listeners) listener(collection);
  }
}

function split(path: string[]): { collection: string; id: string } {
  const id = path.at(-1);
  if (path.length % 2 !== 0 || !id)
    throw new DocumentError('invalid-argument', 'A document path has an even number of names.');
  return { collection: path.slice(0, -1).join('/'), id };
}
