import type { Database } from './database';

/** By collection, the ids of what a write has made. */
export type Made = string[][];

/** Their records stay when they are taken back. */
const takenBack: unknown[] = ['declined', 'cancelled', 'Draft'];

const standingIds = (records: unknown): string[] =>
  Array.isArray(records)
    ? records.flatMap(({ id, status }) => (typeof id === 'string' && !takenBack.includes(status) ? [id] : []))
    : [];

const standing = ({ records }: Database) => Object.values(records).map((kept) => new Set(standingIds(kept)));

/** Notes what is there before a write. Call the result after it. */
export function watchForNew(database: Database): () => Made {
  const before = standing(database);
  return () => standing(database).map((ids, index) => [...ids].filter((id) => !before[index]?.has(id)));
}

/** Nothing is left of it. What it had to move aside, as a time slot for a lesson, doesn't count. */
export function isUndone(database: Database, made: Made): boolean {
  const now = standing(database);
  return made.some((ids, index) => ids.length > 0 && !ids.some((id) => now[index]?.has(id)));
}
