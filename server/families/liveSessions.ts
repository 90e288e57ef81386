/*
 * Hands out signed tokens for live video sessions. Both token routes go through tokenFor, which
 * first checks the caller's right to the session and then signs its id together with a description
 * of the caller.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { runningArchiveOf } from '../database/archives/records';
import { addressOf } from '../database/views';
import { liveTokenPurpose } from '../hosted/live-video/rooms';
import { refuse } from '../http/refusal';
import { originOf, signedIn } from '../http/request';
import type { Services } from '../services';
import { ownBooking } from './bookings/access';

const params = Type.Object({ id: Type.String() });

/** A lesson's session is for its two parties, a test session for the person whom its id names. */
export const liveSessions =
  ({ database, signedTokens }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const tokenFor = (request: FastifyRequest, sessionId: string) => {
      const account = signedIn(request);
      // "lesson-seeded-soon" gives the booking id "seeded-soon"; another form leaves bookingId
      // undefined and is tried as a test session.
      const [, bookingId] = /^lesson-(.+)$/.exec(sessionId) ?? [];
      if (bookingId) {
        const { type, status } = ownBooking(database, account, { id: bookingId });
        if (type !== 'training' || status !== 'accepted') throw refuse(409, 'NOT_A_LIVE_LESSON');
      } else if (!sessionId.startsWith(`test.${account.id}.`)) throw refuse(404, 'SESSION_DOES_NOT_EXIST');

      const photo = addressOf(account.photo?.path ?? null, { origin: originOf(request) });
      // Serialised into one text, which the room passes on to introduce this person to the others.
      const data = JSON.stringify({ type: account.type, name: account.name, photo });
      return signedTokens.sign(liveTokenPurpose, { sessionId, data });
    };

    // Nothing is stored: the id itself names its owner. The dot after the account id keeps account
    // "ab" from matching a session of "abc".
    app.post('/training-sessions', async (request) => ({ id: `test.${signedIn(request).id}.${randomUUID()}` }));

    app.get('/training-sessions/:id/token', { schema: { params } }, async (request) => ({
      token: tokenFor(request, request.params.id),
    }));

    app.get('/training-sessions/stream/:id/getParameters', { schema: { params } }, async (request) => ({
      token: tokenFor(request, request.params.id),
      archiveId: runningArchiveOf(database, request.params.id)?.id ?? null,
    }));
  };
