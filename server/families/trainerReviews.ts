import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { personIn } from '../database/people/personIn';
import { refuse } from '../http/refusal';
import { signedInRider } from '../http/request';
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

/** What riders say of a trainer. The others read a review once it is approved. */
export const trainerReviews =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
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
      const trainer = personIn(database, 'Trainer', request.body.trainerId);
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
