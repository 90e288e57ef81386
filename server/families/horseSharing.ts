import { randomBytes, randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import { ownHorse, shareOf } from '../database/horses/access';
import { AccessLevel, type Horse } from '../database/horses/records';
import { invitationView, participantsOf } from '../database/horses/views';
import { hashToken } from '../database/passwords';
import type { Account } from '../database/people/records';
import { readerOf } from '../http/reader';
import { refuse } from '../http/refusal';
import { signedIn } from '../http/request';
import type { Services } from '../services';

const Text = Type.Optional(Type.Union([Type.String(), Type.Null()]));
const params = Type.Object({ horseId: Type.String() });
const Participant = Type.Object({ userId: Text, invitationTokenId: Text, accessLevel: AccessLevel });
const Invitation = Type.Object({ email: Text, phone: Text, accessLevel: AccessLevel });

/** The app knows this push by its title. */
const newHorseTitle = { en: 'New horse in your diary', sv: 'Ny häst i din dagbok' };

/** The app shows the text of this key; the join reads it from `errorCode`, the invitation from `error`. */
const refuseWith = (reason: string) => {
  const errorCode = `TrainingDiary.SHARE_HORSE.ERROR.${reason}`;
  return refuse(400, errorCode, { errorCode });
};

const newLink = () => {
  const token = randomBytes(18).toString('base64url');
  return { link: `tovanik://diary?token=${token}`, tokenHash: hashToken(token) };
};

export const horseSharing =
  ({ database, mails, push }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const replaceShares = (horse: Horse, participants: Static<typeof Participant>[]) => {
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
        if (!former) push.sendToUser(user, { title: newHorseTitle[user.language], body: horse.name });
      }
    };

    const replaceInvitations = (horse: Horse, participants: Static<typeof Participant>[]) => {
      database.records.horseInvitations = database.records.horseInvitations.flatMap((invitation) => {
        if (invitation.horseId !== horse.id) return [invitation];
        const kept = participants.find(({ invitationTokenId }) => invitationTokenId === invitation.id);
        return kept ? [{ ...invitation, accessLevel: kept.accessLevel }] : [];
      });
    };

    const join = (token: string, account: Account) => {
      const { records } = database;
      const tokenHash = hashToken(token);
      const invitation = records.horseInvitations.find((other) => other.tokenHash === tokenHash);
      const link = records.horseShareLinks.find((other) => other.tokenHash === tokenHash);
      const offer = invitation ?? link;
      if (!offer) throw refuseWith('INVALID_LINK');
      const horse = records.horses.find(({ id }) => id === offer.horseId);
      if (!horse) throw refuseWith('DELETED_HORSE');
      // Who has access already keeps the level that the owner last gave them.
      if (horse.ownerId === account.id || shareOf(database, horse, account)) return horse;
      const isForOthers = link?.barred.includes(account.id) || (link?.onlyFor ?? account.id) !== account.id;
      if (isForOthers) throw refuseWith('INVALID_LINK');

      const { horseId, accessLevel } = offer;
      records.horseShares.push({ horseId, userId: account.id, accessLevel, invitationId: invitation?.id });
      if (invitation) {
        records.horseInvitations = records.horseInvitations.filter((other) => other !== invitation);
        records.horseShareLinks.push({ horseId, tokenHash, accessLevel, onlyFor: account.id, barred: [] });
      }
      return horse;
    };

    app.get('/trainingDiary/horses/:horseId/share', { schema: { params } }, async (request) => {
      const horse = ownHorse(database, request.params.horseId, signedIn(request));
      return { participants: participantsOf(database, horse, readerOf(request)) };
    });

    app.put(
      '/trainingDiary/horses/:horseId/share',
      { schema: { params, body: Type.Object({ participants: Type.Array(Participant) }) } },
      async (request) => {
        const horse = ownHorse(database, request.params.horseId, signedIn(request));
        replaceShares(horse, request.body.participants);
        replaceInvitations(horse, request.body.participants);
        return {};
      },
    );

    app.post(
      '/trainingDiary/horses/:horseId/share/link',
      { schema: { params, body: Type.Object({ accessLevel: AccessLevel }) } },
      async (request) => {
        const { id: horseId } = ownHorse(database, request.params.horseId, signedIn(request));
        const { link, tokenHash } = newLink();
        database.records.horseShareLinks.push({
          horseId,
          tokenHash,
          accessLevel: request.body.accessLevel,
          barred: [],
        });
        return { shareLink: link };
      },
    );

    app.post(
      '/trainingDiary/horses/share/link/join',
      { schema: { querystring: Type.Object({ token: Type.String() }) } },
      async (request) => ({ horseId: join(request.query.token, signedIn(request)).id }),
    );

    app.post(
      '/trainingDiary/horses/:horseId/share/invite',
      { schema: { params, body: Invitation } },
      async (request) => {
        const account = signedIn(request);
        const horse = ownHorse(database, request.params.horseId, account);
        const email = request.body.email?.trim().toLowerCase() || null;
        const phone = request.body.phone?.replace(/[\s()-]/g, '') || null;
        const receiver = email ?? phone;
        if (!receiver) throw refuseWith('NOT_ENOUGH_INFO');
        if (phone && !/^\+\d{8,15}$/.test(phone)) throw refuseWith('INVALID_PHONE');
        if (database.records.accounts.some((other) => other.email.toLowerCase() === email)) {
          throw refuseWith('EMAIL_IN_USE');
        }

        const { link, tokenHash } = newLink();
        const { horseInvitations } = database.records;
        // Inviting the same person again sends a new link for the one invitation.
        let invitation = horseInvitations.find(
          (sent) => sent.horseId === horse.id && (sent.email ?? sent.phone) === receiver,
        );
        if (invitation) invitation.tokenHash = tokenHash;
        else {
          invitation = {
            id: randomUUID(),
            horseId: horse.id,
            tokenHash,
            email,
            phone,
            accessLevel: request.body.accessLevel,
          };
          horseInvitations.push(invitation);
        }
        mails.send(receiver, `${account.name} shares ${horse.name} with you`, `Sign up in Tovanik, then open ${link}`);
        return invitationView(invitation, readerOf(request));
      },
    );
  };
