import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { likesOf, trainerRecord } from '../database/views';
import { readerOf } from '../http/reader';
import { refuse } from '../http/refusal';
import { listOf, signedIn, signedInRider } from '../http/request';
import type { Services } from '../services';

const Stars = Type.Union([Type.Integer({ minimum: 1, maximum: 5 }), Type.Null()]);

const Review = Type.Object(
  {
    id: Type.Optional(Type.Union([Type.String(), Type.Null()])),
    trainerId: Type.String(),
    firstQuestionAnswer: Type.Integer({ minimum: 1, maximum: 5 }),
    secondQuestionAnswer: Stars,
    thirdQuestionAnswer: Stars,
    fourthQuestionAnswer: Stars,
    textFeedback: Type.Union([Type.String(), Type.Null()]),
    isAnonymous: Type.Boolean(),
  },
  { additionalProperties: false },
);

const Search = Type.Object({
  name: Type.Optional(Type.String()),
  competenceId: Type.Optional(Type.String()),
  district: Type.Optional(Type.String()),
  country: Type.Optional(Type.String()),
  limit: Type.String({ pattern: '^\\d+$' }),
  skip: Type.Optional(Type.String({ pattern: '^\\d+$' })),
});

export const trainers =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const trainerById = (id: string) => {
      const trainer = database.account(id);
      if (trainer?.type !== 'Trainer') throw refuse(404, 'TRAINER_DOES_NOT_EXIST');
      return trainer;
    };

    app.get('/users', { schema: { querystring: Search } }, async (request) => {
      const { name, competenceId, district, country, limit, skip = '0' } = request.query;
      const found = database.records.accounts.filter(
        ({ type, trainer, ...account }) =>
          type === 'Trainer' &&
          (!name || account.name.toLowerCase().includes(name.toLowerCase())) &&
          (!competenceId || trainer.competences.includes(Number(competenceId))) &&
          (!district || account.district === district) &&
          (!country || account.country === country),
      );
      const page = found.slice(Number(skip), Number(skip) + Number(limit));
      return page.map((trainer) => trainerRecord(database, trainer, readerOf(request)));
    });

    app.get('/users/Trainer/:id', { schema: { params: Type.Object({ id: Type.String() }) } }, async (request) =>
      trainerRecord(database, trainerById(request.params.id), readerOf(request)),
    );

    app.post(
      '/book-and-connect/log/trainer-profile-viewed',
      { schema: { body: Type.Object({ trainerId: Type.String(), context: Type.String() }) } },
      async (request) => {
        signedInRider(request);
        const { id } = trainerById(request.body.trainerId);
        database.records.profileViews.push({ trainerId: id, at: new Date().toISOString() });
        return {};
      },
    );

    const LikedUser = Type.Object({ userId: Type.String() });

    app.post('/users/like', { schema: { querystring: LikedUser } }, async (request) => {
      const account = signedIn(request);
      const { id } = trainerById(request.query.userId);
      if (!account.likedUsers.includes(id)) account.likedUsers.push(id);
      return {};
    });

    app.post('/users/unlike', { schema: { querystring: LikedUser } }, async (request) => {
      const account = signedIn(request);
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
          const user = database.account(userId);
          return user ? [{ userId, ...likesOf(database, user, readerOf(request)) }] : [];
        }),
      }),
    );

    app.get(
      '/users/reviews/v2',
      { schema: { querystring: Type.Object({ trainerId: Type.String(), status: Type.Literal('Approved') }) } },
      async (request) =>
        database.records.reviews
          .filter(({ trainerId, status }) => trainerId === request.query.trainerId && status === 'Approved')
          .map(({ authorId: _authorId, ...review }) => ({
            ...review,
            authorName: review.isAnonymous ? '' : review.authorName,
            trainerName: database.account(review.trainerId)?.name ?? '',
          })),
    );

    app.post('/users/reviews', { schema: { body: Review } }, async (request) => {
      const author = signedInRider(request);
      const trainer = trainerById(request.body.trainerId);
      const review = {
        ...request.body,
        id: randomUUID(),
        trainerId: trainer.id,
        authorId: author.id,
        authorName: author.name,
        status: 'NewlyAdded' as const,
      };
      database.records.reviews.push(review);
      return { reviewId: review.id };
    });

    app.patch('/users/reviews', { schema: { body: Review } }, async (request) => {
      const author = signedInRider(request);
      const { id, trainerId: _trainerId, ...answers } = request.body;
      const review = database.records.reviews.find((stored) => stored.id === id && stored.authorId === author.id);
      if (!review) throw refuse(404, 'REVIEW_DOES_NOT_EXIST');
      Object.assign(review, answers, { status: 'NewlyAdded' });
      return {};
    });
  };
