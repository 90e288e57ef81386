/*
 * Serves the reference list of interests in three shapes: all of them, the suggestions for a
 * rider, and one page with trainers and videos. The shared helper discipline turns an interest
 * into its record, with texts in the reader's language and the picture under the reader's origin.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { featuredVideosOf } from '../database/topics/views';
import { trainersTeaching } from '../database/trainers/teaching';
import { type Reader, trainerRecord } from '../database/views';
import { readerOf } from '../http/reader';
import { refuse } from '../http/refusal';
import { type Interest, interests } from '../reference/people';
import type { Services } from '../services';

const FEATURED_TRAINERS = 3;

/**
 * longDescription is optional, so it may come out undefined where the other texts are present.
 */
const discipline = (interest: Interest, { language, origin }: Reader) => ({
  id: interest.id,
  displayName: interest.name[language],
  coverPicture: `${origin}/pictures/${interest.cover}`,
  shortDescription: interest.shortDescription[language],
  longDescription: interest.longDescription?.[language],
});

/** The interests that riders choose among, each with a page of its own. */
export const disciplines =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.get('/interests', async (request) =>
      interests.map((interest) => ({
        ...discipline(interest, readerOf(request)),
        showInRegistration: interest.showInRegistration,
      })),
    );

    app.get('/suggestion/disciplines', async (request) => {
      const reader = readerOf(request);
      // 1 for an interest the rider has chosen and 0 otherwise, so that the sort below can
      // subtract them.
      const isOwn = ({ id }: Interest) => Number(reader.account.rider.interests.includes(id));
      // filter makes a new array, so the sort does not reorder the shared interests. Own interests
      // come first, and ties keep their listed order: with only the third chosen, the order is 3,
      // 1, 2.
      return interests
        .filter(({ showInRegistration }) => showInRegistration)
        .sort((one, other) => isOwn(other) - isOwn(one))
        .map((interest) => discipline(interest, reader));
    });

    const params = Type.Object({ interestId: Type.String() });

    app.get('/suggestion/disciplines/:interestId', { schema: { params } }, async (request) => {
      // Compared as text, so '05' or 'abc' matches no interest and ends in the 404.
      const interest = interests.find(({ id }) => String(id) === request.params.interestId);
      if (!interest) throw refuse(404, 'DISCIPLINE_DOES_NOT_EXIST');
      const reader = readerOf(request);
      return {
        discipline: discipline(interest, reader),
        featuredTrainers: trainersTeaching(database, [interest.id])
          .slice(0, FEATURED_TRAINERS)
          .map((trainer) => trainerRecord(database, trainer, reader)),
        featuredVideos: featuredVideosOf(database, interest.id, reader),
      };
    });
  };
