import { type Static, type TSchema, Type } from '@sinclair/typebox';
import { Value } from '@sinclair/typebox/value';

/** A moment inside a document travels as `{ $timestamp: milliseconds }`. */
export type DocumentValue =
  string | number | boolean | null | { $timestamp: number } | DocumentValue[] | { [field: string]: DocumentValue };
export type DocumentData = { [field: string]: DocumentValue };

const Path = Type.Array(Type.String({ minLength: 1, maxLength: 200 }), { minItems: 1, maxItems: 6 });
const Fields = Type.Unsafe<DocumentData>(Type.Record(Type.String(), Type.Unknown()));

const Query = Type.Object({
  /** A collection: "chats", chat id, "messages". */
  path: Path,
  /** Fields that must equal a value; a dotted name reaches into a record. */
  where: Type.Optional(
    Type.Array(
      Type.Object({
        field: Type.String(),
        equals: Type.Union([Type.String(), Type.Number(), Type.Boolean(), Type.Null()]),
      }),
    ),
  ),
  orderBy: Type.Optional(Type.Object({ field: Type.String(), descending: Type.Optional(Type.Boolean()) })),
  limit: Type.Optional(Type.Integer({ minimum: 1 })),
});
export type DocumentQuery = Static<typeof Query>;

const id = Type.Integer();

/** What the app sends over `/hosted/documents`. Every request gets one answer with its id. */
export const DocumentRequest = Type.Union([
  Type.Object({ id, do: Type.Literal('signIn'), token: Type.String() }),
  Type.Object({ id, do: Type.Literal('signOut') }),
  Type.Object({ id, do: Type.Literal('get'), path: Path }),
  Type.Object({ id, do: Type.Literal('query'), query: Query }),
  /** Like `query`; further results follow as `DocumentChange` until `unwatch`. */
  Type.Object({ id, do: Type.Literal('watch'), query: Query }),
  /** Like `get`; further states follow as `DocumentChange` until `unwatch`. */
  Type.Object({ id, do: Type.Literal('watchDocument'), path: Path }),
  /** `watch` is the id of the request that began the watch. */
  Type.Object({ id, do: Type.Literal('unwatch'), watch: Type.Integer() }),
  /** Makes the document or replaces it. The app chooses the ids of new documents. */
  Type.Object({ id, do: Type.Literal('set'), path: Path, data: Fields }),
  /** Changes single fields of an existing document; a dotted name reaches into a record. */
  Type.Object({ id, do: Type.Literal('update'), path: Path, fields: Fields }),
]);
export type DocumentRequest = Static<typeof DocumentRequest>;

export interface StoredDocument {
  id: string;
  data: DocumentData;
}

/** `get` and `watchDocument` answer one document or null, `query` and `watch` a list, all others null. */
export type DocumentResult = StoredDocument | StoredDocument[] | null;
export type DocumentErrorCode = 'unauthenticated' | 'permission-denied' | 'not-found' | 'invalid-argument';
export type DocumentAnswer =
  { id: number; result: DocumentResult } | { id: number; error: { code: DocumentErrorCode; message: string } };
export interface DocumentChange {
  watch: number;
  result: DocumentResult;
}

const Tags = Type.Record(Type.String(), Type.String());

/** What the app sends over `/hosted/push`. `register` comes first and is answered with `registered`. */
export const PushRequest = Type.Union([
  /** The device id is made by the phone, random, and kept there: it is all that names the phone. */
  Type.Object({ do: Type.Literal('register'), deviceId: Type.String({ minLength: 16, maxLength: 100 }) }),
  Type.Object({ do: Type.Literal('optIn') }),
  Type.Object({ do: Type.Literal('optOut') }),
  Type.Object({ do: Type.Literal('addTags'), tags: Tags }),
  Type.Object({ do: Type.Literal('removeTags'), keys: Type.Array(Type.String()) }),
]);
export type PushRequest = Static<typeof PushRequest>;

export interface PushNotification {
  id: string;
  title: string;
  body: string;
  additionalData?: Record<string, string | number>;
  launchURL?: string;
}

export type PushMessage =
  { registered: { optedIn: boolean; tags: Record<string, string> } } | { notification: PushNotification };

/** The request that a message holds; null when it holds anything else. */
export function readRequest<Schema extends TSchema>(schema: Schema, message: string): Static<Schema> | null {
  try {
    const content: unknown = JSON.parse(message);
    return Value.Check(schema, content) ? content : null;
  } catch {
    return null;
  }
}
