/*
 * Lets the signed-in account like and unlike trainers, and reports the likes of the users asked
 * for. The ids are kept in likedUsers on the account of the person who likes, and likesOf works
 * out the answer for a user and the reader.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { personIn } from '../database/people/personIn';
import { likesOf } from '../database/views';
import { readerOf } from '../http/reader';
import { listOf, signedIn } from '../http/request';
import type { Services } from '../services';

const LikedUser = Type.Object({ userId: Type.String() });

/** The likes that people give to trainers. */
export const likes =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.post('/users/like', { schema: { querystring: LikedUser } }, async (request) => {
      const account = signedIn(request);
      const { id } = personIn(database, 'Trainer', request.query.userId);
      // Liking twice leaves one entry.
      if (!account.likedUsers.includes(id)) account.likedUsers.push(id);
      return {};
    });

    app.post('/users/unlike', { schema: { querystring: LikedUser } }, async (request) => {
      const account = signedIn(request);
      // No trainer is looked up here, so an id that matches nobody can still be taken out, and one
      // that isn't in the list changes nothing.
      account.likedUsers = account.likedUsers.filter((id) => id !== request.query.userId);
      return {};
    });

    app.get(
      '/users/like',
      {
        schema: {
          querystring: Type.Object({ u: Type.Optional(Type.Union([Type.String(), Type.Array(Type.String())])) }),
        },
      },
      async (request) => ({
        likes: [...new Set(listOf(request.query.u))].flatMap((userId) => {
          // An unknown id drops out of the answer through the empty array, and a repeated one is
          // answered once.
          const user = database.account(userId);
          return user ? [{ userId, ...likesOf(database, user, readerOf(request)) }] : [];
        }),
      }),
    );
  };
