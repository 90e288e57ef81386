/** Dates are kept in the database's own timestamp form and come back as dates. */
export type DocumentValue =
  string | number | boolean | null | Date | DocumentValue[] | { [field: string]: DocumentValue };
export type DocumentData = { [field: string]: DocumentValue };
export type StoredDocument = { id: string; data: DocumentData };

export type DocumentQuery = {
  /** Fields that must equal a value; a dotted name reaches into a record. */
  where?: { field: string; equals: string | number | boolean | null }[];
  orderBy?: { field: string; descending?: boolean };
  limit?: number;
};

type Stop = () => void;
type OnError = (error: Error) => void;

/** The hosted document database. A path alternates collection and document: ["chats", chatId, "messages"]. */
export type DocumentDb = {
  signInWithToken(token: string): Promise<void>;
  /** Ends every watch as well. */
  signOut(): Promise<void>;
  newest(path: string[], orderBy: string, limit: number): Promise<StoredDocument[]>;
  query(path: string[], query: DocumentQuery): Promise<StoredDocument[]>;
  getDoc(path: string[]): Promise<DocumentData | undefined>;
  /** Reports the present result first, then every later one. */
  watch(path: string[], query: DocumentQuery, onResult: (documents: StoredDocument[]) => void, onError: OnError): Stop;
  watchDoc(path: string[], onResult: (data: DocumentData | undefined) => void, onError: OnError): Stop;
  /** Replaces the document. Without a connection, a write waits for the next one. */
  set(path: string[], data: DocumentData): Promise<void>;
  /** Adds a document under a new id and gives that id. */
  add(path: string[], data: DocumentData): Promise<string>;
  /** Changes single fields of an existing document; a dotted name reaches into a record. */
  update(path: string[], fields: DocumentData): Promise<void>;
};
