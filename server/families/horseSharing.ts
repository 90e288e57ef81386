/*
 * Lets the owner of a horse give others access to it, by a list of participants, an open link or a
 * personal invitation. The owner's routes begin with ownHorse; joining cannot, since the caller
 * has no access yet, and rests on the token instead. Links and invitations both take their token
 * from newLink, and the store keeps only its hash.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { ownHorse } from '../database/horses/access';
import { AccessLevel } from '../database/horses/records';
import { joinHorse, refuseSharing, replaceInvitations, replaceShares } from '../database/horses/sharing';
import { invitationView, participantsOf } from '../database/horses/views';
import { hashToken } from '../database/passwords';
import { readerOf } from '../http/reader';
import { signedIn } from '../http/request';
import type { Services } from '../services';

/**
 * Accepts a text, null or a missing field, so the handlers below have to treat null and undefined
 * alike.
 */
const Text = Type.Optional(Type.Union([Type.String(), Type.Null()]));
const params = Type.Object({ horseId: Type.String() });
/**
 * Neither id is required here. Someone who has access is listed by userId, and an invitation by
 * invitationTokenId.
 */
const Participant = Type.Object({ userId: Text, invitationTokenId: Text, accessLevel: AccessLevel });
const Invitation = Type.Object({ email: Text, phone: Text, accessLevel: AccessLevel });

/** The app knows this push by its title. */
const newHorseTitle = { en: 'New horse in your diary', sv: 'Ny häst i din dagbok' };

/**
 * Eighteen random bytes give 24 characters without padding, and base64url needs no escaping in a
 * query. The link has to be handed out at once, because it cannot be rebuilt from the hash.
 */
const newLink = () => {
  const token = randomBytes(18).toString('base64url');
  return { link: `tovanik://diary?token=${token}`, tokenHash: hashToken(token) };
};

export const horseSharing =
  ({ database, mails, push }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.get('/trainingDiary/horses/:horseId/share', { schema: { params } }, async (request) => {
      const horse = ownHorse(database, request.params.horseId, signedIn(request));
      return { participants: participantsOf(database, horse, readerOf(request)) };
    });

    app.put(
      '/trainingDiary/horses/:horseId/share',
      { schema: { params, body: Type.Object({ participants: Type.Array(Participant) }) } },
      async (request) => {
        const horse = ownHorse(database, request.params.horseId, signedIn(request));
        // Shares are replaced before invitations, so when replaceShares refuses the list, the
        // invitations stay as they were. The users it returns are told in their own language.
        for (const user of replaceShares(database, horse, request.body.participants)) {
          push.sendToUser(user, { title: newHorseTitle[user.language], body: horse.name });
        }
        replaceInvitations(database, horse, request.body.participants);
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
      async (request) => ({ horseId: joinHorse(database, request.query.token, signedIn(request)).id }),
    );

    app.post(
      '/trainingDiary/horses/:horseId/share/invite',
      { schema: { params, body: Invitation } },
      async (request) => {
        const account = signedIn(request);
        const horse = ownHorse(database, request.params.horseId, account);
        // An empty or blank text becomes null through the || operator, so it counts as not given.
        // The phone loses spaces, brackets and hyphens: +12 (34) 56-78 becomes +12345678, which
        // has the eight digits that are the least allowed.
        const email = request.body.email?.trim().toLowerCase() || null;
        const phone = request.body.phone?.replace(/[\s()-]/g, '') || null;
        // The email wins when both are given, but the phone still has to be valid.
        const receiver = email ?? phone;
        if (!receiver) throw refuseSharing('NOT_ENOUGH_INFO');
        if (phone && !/^\+\d{8,15}$/.test(phone)) throw refuseSharing('INVALID_PHONE');
        // With only a phone given, email is null and equals no account's address, so this check
        // lets the request through.
        if (database.records.accounts.some((other) => other.email.toLowerCase() === email)) {
          throw refuseSharing('EMAIL_IN_USE');
        }

        const { link, tokenHash } = newLink();
        const { horseInvitations } = database.records;
        // Inviting the same person again sends a new link for the one invitation.
        let invitation = horseInvitations.find(
          (sent) => sent.horseId === horse.id && (sent.email ?? sent.phone) === receiver,
        );
        // Only the hash changes, so the earlier link no longer fits this invitation. Its id and
        // access level stay as stored, whatever level the new request carries.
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
        // The link is the last word of the text, and the tests read it from there.
        mails.send(receiver, `${account.name} shares ${horse.name} with you`, `Sign up in Tovanik, then open ${link}`);
        return invitationView(invitation, readerOf(request));
      },
    );
  };
