import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { signedInRider } from '../../http/request';
import type { Services } from '../../services';
import { ownBooking } from './access';

const Stars = Type.Optional(Type.Integer({ minimum: 1, maximum: 5 }));
const Comment = Type.Optional(Type.String());

/** The same keys also come in lower case, always empty. */
const Rating = Type.Object({
  activityId: Type.String(),
  SessionId: Type.String(),
  UserId: Type.String(),
  VideoRating: Stars,
  VideoComment: Comment,
  AudioRating: Stars,
  AudioComment: Comment,
});

/** Nobody reads a lesson's rating back: it is checked, and kept only in the log of requests. */
export const ratings =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.post('/activities/ratingSession', { schema: { body: Rating } }, async (request) => {
      ownBooking(database, signedInRider(request), { id: request.body.activityId });
      return {};
    });
  };
