import { refuse } from '../../http/refusal';
import type { Database } from '../database';
import type { Account } from '../people/records';
import type { AccessLevel, Horse } from './records';

const read = [] as const;
const readAttachments = [...read, 'readEventsAttachments'] as const;
const write = [...readAttachments, 'createEvents', 'updateEvents', 'deleteEvents'] as const;
const all = [...write, 'updateHorse', 'createBooking', 'privateNotes'] as const;

export type HorseRight = (typeof all)[number];

const rightsByLevel: Record<AccessLevel | 'owner', readonly HorseRight[]> = {
  readOnly: read,
  readOnlyWithAttachments: readAttachments,
  readWrite: write,
  fullAccess: all,
  owner: all,
};

export const shareOf = (database: Database, horse: Horse, { id }: Account) =>
  database.records.horseShares.find(({ horseId, userId }) => horseId === horse.id && userId === id);

/** Without those who have closed their account since. */
export const sharesOf = (database: Database, horse: Horse) =>
  database.records.horseShares.flatMap((share) => {
    const user = share.horseId === horse.id && database.account(share.userId);
    return user ? [{ ...share, user }] : [];
  });

const levelOf = (database: Database, horse: Horse, account: Account) =>
  horse.ownerId === account.id ? 'owner' : shareOf(database, horse, account)?.accessLevel;

export function allowedActions(database: Database, horse: Horse, account: Account) {
  const level = levelOf(database, horse, account);
  const rights = level ? rightsByLevel[level] : [];
  return Object.fromEntries(all.map((right) => [right, rights.includes(right)])) as Record<HorseRight, boolean>;
}

/** The person's own horses and those shared with them. */
export const horsesOf = (database: Database, account: Account) =>
  database.records.horses.filter((horse) => levelOf(database, horse, account));

/** Refuses whoever may not see the horse, or lacks the right. */
export function horseFor(database: Database, horseId: string, account: Account, right?: HorseRight): Horse {
  const horse = database.records.horses.find(({ id }) => id === horseId);
  if (!horse) throw refuse(404, 'HORSE_DOES_NOT_EXIST');
  if (!levelOf(database, horse, account)) throw refuse(403, 'NOT_YOUR_HORSE');
  if (right && !allowedActions(database, horse, account)[right]) throw refuse(403, 'NOT_ALLOWED');
  return horse;
}

export function ownHorse(database: Database, horseId: string, account: Account): Horse {
  const horse = horseFor(database, horseId, account);
  if (horse.ownerId !== account.id) throw refuse(403, 'NOT_YOUR_HORSE');
  return horse;
}
