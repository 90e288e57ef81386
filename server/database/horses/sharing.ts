import { refuse } from '../../http/refusal';
import type { Database } from '../database';
import { hashToken } from '../passwords';
import type { Account } from '../people/records';
import { shareOf } from './access';
import type { AccessLevel, Horse } from './records';

/** Somebody with an account, or somebody who was invited. */
interface Participant {
  userId?: string | null;
  invitationTokenId?: string | null;
  accessLevel: AccessLevel;
}

/** The app shows the text of this key; the join reads it from `errorCode`, the invitation from `error`. */
export const refuseSharing = (reason: string) => {
  const errorCode = `TrainingDiary.SHARE_HORSE.ERROR.${reason}`;
  return refuse(400, errorCode, { errorCode });
};

/** Shares the horse with exactly these people. Gives those who are new to it. */
export function replaceShares(database: Database, horse: Horse, participants: Participant[]): Account[] {
  const { records } = database;
  // The owner's list may be older than the acceptance of an invitation on it.
  const cameBy = (id: string) =>
    records.horseShares.find(({ horseId, invitationId }) => horseId === horse.id && invitationId === id)?.userId;
  const levels = new Map(
    participants.flatMap(({ userId, invitationTokenId, accessLevel }) => {
      const person = userId || (invitationTokenId && cameBy(invitationTokenId));
      return person ? [[person, accessLevel]] : [];
    }),
  );
  const shares = [...levels].map(([userId, accessLevel]) => {
    const user = database.account(userId);
    if (!user || userId === horse.ownerId) throw refuse(400, 'UNKNOWN_PARTICIPANT');
    return { user, accessLevel, former: shareOf(database, horse, user) };
  });
  const removed = records.horseShares.filter(({ horseId, userId }) => horseId === horse.id && !levels.has(userId));
  for (const link of records.horseShareLinks.filter(({ horseId }) => horseId === horse.id)) {
    link.barred.push(...removed.map(({ userId }) => userId));
  }
  records.horseShares = records.horseShares.filter(({ horseId }) => horseId !== horse.id);
  for (const { user, accessLevel, former } of shares) {
    records.horseShares.push({ ...former, horseId: horse.id, userId: user.id, accessLevel });
  }
  return shares.flatMap(({ user, former }) => (former ? [] : [user]));
}

/** Keeps the invitations that are still on the list, at their new levels. */
export function replaceInvitations(database: Database, horse: Horse, participants: Participant[]): void {
  database.records.horseInvitations = database.records.horseInvitations.flatMap((invitation) => {
    if (invitation.horseId !== horse.id) return [invitation];
    const kept = participants.find(({ invitationTokenId }) => invitationTokenId === invitation.id);
    return kept ? [{ ...invitation, accessLevel: kept.accessLevel }] : [];
  });
}

/** By an invitation, which then belongs to this person alone, or by a link that anybody may follow. */
export function joinHorse(database: Database, token: string, account: Account): Horse {
  const { records } = database;
  const tokenHash = hashToken(token);
  const invitation = records.horseInvitations.find((other) => other.tokenHash === tokenHash);
  const link = records.horseShareLinks.find((other) => other.tokenHash === tokenHash);
  const offer = invitation ?? link;
  if (!offer) throw refuseSharing('INVALID_LINK');
  const horse = records.horses.find(({ id }) => id === offer.horseId);
  if (!horse) throw refuseSharing('DELETED_HORSE');
  // Who has access already keeps the level that the owner last gave them.
  if (horse.ownerId === account.id || shareOf(database, horse, account)) return horse;
  const isForOthers = link?.barred.includes(account.id) || (link?.onlyFor ?? account.id) !== account.id;
  if (isForOthers) throw refuseSharing('INVALID_LINK');

  const { horseId, accessLevel } = offer;
  records.horseShares.push({ horseId, userId: account.id, accessLevel, invitationId: invitation?.id });
  if (invitation) {
    records.horseInvitations = records.horseInvitations.filter((other) => other !== invitation);
    records.horseShareLinks.push({ horseId, tokenHash, accessLevel, onlyFor: account.id, barred: [] });
  }
  return horse;
}
