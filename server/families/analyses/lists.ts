/*
 * Lists and counts the analyses that the signed-in person may see. The paged list can be narrowed
 * to one student, while the other routes start from everything open to the caller and filter it.
 * Items are built for the reader of the request, and the counts go by isFinished, so an analysis
 * still in progress adds to analysesDone alone.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { analysesOf, analysesOpenTo, isFinished, looseAnalysesOf } from '../../database/analyses/access';
import { type Analysis, paces } from '../../database/analyses/records';
import { analysisListItem, eventAnalysis } from '../../database/analyses/views';
import { localTimeOf } from '../../database/localTime';
import { pageAfter } from '../../http/pageAfter';
import { readerOf } from '../../http/reader';
import { signedIn, timeZoneOf } from '../../http/request';
import { Day } from '../../http/schemas';
import type { Services } from '../../services';
import { base, OfStudent } from './schemas';

/**
 * The limit arrives as text. The pattern lets 1 to 9999 through, so neither 0 nor a negative
 * number reaches the paging.
 */
const Page = Type.Object({
  ...OfStudent.properties,
  limit: Type.Optional(Type.String({ pattern: '^[1-9]\\d{0,3}$' })),
  continuationToken: Type.Optional(Type.String()),
});

/** Not by the day of the ride, or the new analysis of last year's video would arrive where nobody looks for it. */
const placeOf = ({ createdAt, id }: Analysis) => `${createdAt}_${id}`;

export const lists =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const items = (analyses: Analysis[], request: FastifyRequest) =>
      analyses.map((analysis) => analysisListItem(database, analysis, readerOf(request)));

    app.get(`${base}/rider`, { schema: { querystring: Page } }, async (request) => {
      const { sharedWith, limit = '20', continuationToken: token } = request.query;
      const analyses = analysesOf(database, signedIn(request), sharedWith);
      // The token stands for a place, not a count, so a deletion between two pages neither skips
      // nor repeats anything. The id in the place keeps two analyses of the same millisecond
      // apart. On the last page the token is null.
      const { page, continuationToken = null } = pageAfter(analyses, placeOf, { size: Number(limit), token });
      return { analyses: items(page, request), continuationToken };
    });

    app.get(
      `${base}/list-increments`,
      { schema: { querystring: Type.Object({ ids: Type.String() }) } },
      async (request) => {
        const ids = request.query.ids.split(',');
        // Unknown ids and those of others simply drop out, and the answer keeps the order of the
        // list, not that of the ids.
        const asked = analysesOpenTo(database, signedIn(request)).filter(({ id }) => ids.includes(id));
        return { analyses: items(asked, request) };
      },
    );

    app.get(`${base}/paces-stats`, async (request) => {
      const finished = analysesOpenTo(database, signedIn(request)).filter(isFinished);
      // Every pace is in the answer, with 0 where there is nothing to count.
      return { paces: paces.map((pace) => ({ pace, count: finished.filter((one) => one.pace === pace).length })) };
    });

    app.get(`${base}/rider/stats-card`, async (request) => {
      const all = analysesOpenTo(database, signedIn(request));
      const finished = all.filter(isFinished);
      // The first seven characters of the day are year and month: 2024-05-03 gives 2024-05, which
      // the dates are compared with. The month is that of the caller's time zone.
      const month = localTimeOf(Date.now(), timeZoneOf(request)).day.slice(0, 7);
      return {
        analysesDone: all.length,
        analysesPaid: finished.length,
        analysesPaidThisMonth: finished.filter(({ date }) => date.startsWith(month)).length,
      };
    });

    // Gives the loose analyses of a day, those that no event has gathered yet.
    app.get(
      '/trainingDiary/event/analyses/:date',
      { schema: { params: Type.Object({ date: Day }) } },
      async (request) => ({
        analyses: looseAnalysesOf(database, signedIn(request))
          .filter(({ date }) => date === request.params.date)
          .map((analysis) => eventAnalysis(analysis, readerOf(request))),
      }),
    );
  };
