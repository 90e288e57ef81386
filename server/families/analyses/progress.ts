/*
 * Shows how riders and horses develop over their finished analyses. All three progress routes
 * begin with finished, which narrows the analyses of the caller, or of one student, to a tracking
 * mode. The rider's are then grouped by pace and the horse's by horse. The details route stands
 * apart: it takes ids and looks among everything open to the caller.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { analysesOf, analysesOpenTo, isFinished } from '../../database/analyses/access';
import { type Analysis, paces, type TrackingMode } from '../../database/analyses/records';
import { deviationsOf, horseOf, scoresOf } from '../../database/analyses/views';
import { readerOf } from '../../http/reader';
import { signedIn } from '../../http/request';
import type { Services } from '../../services';
import { base, OfStudent } from './schemas';

const entryOf = ({ id, name, date, metrics }: Analysis) => ({ id, name, date, metrics });

export const progress =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const finished = (request: FastifyRequest, trackingMode: TrackingMode, studentId?: string) =>
      analysesOf(database, signedIn(request), studentId).filter(
        (analysis) => isFinished(analysis) && analysis.trackingMode === trackingMode,
      );

    /** A deleted horse leaves its analyses without one. */
    const horseIdOf = (analysis: Analysis) => horseOf(database, analysis)?.id ?? null;

    app.get(`${base}/rider/progress`, { schema: { querystring: OfStudent } }, async (request) => {
      // The rider's curve is read from old to new, so the list is turned round. The filter in
      // finished made a new array, so reversing it leaves the stored records in their order.
      const oldestFirst = finished(request, 'rider', request.query.sharedWith).reverse();
      const performances: Record<string, object[]> = {};
      const deviations: Record<string, object[]> = {};
      for (const pace of paces) {
        const inPace = oldestFirst.filter((analysis) => analysis.pace === pace);
        const newest = inPace.at(-1);
        // A pace without analyses gets no key in either record, so both have the same keys.
        if (!newest) continue;
        performances[pace] = inPace.map((analysis) => ({ ...entryOf(analysis), ...scoresOf(analysis) }));
        // Only the newest analysis of the pace gives the deviations, while the performances hold
        // all of them.
        deviations[pace] = deviationsOf(newest, readerOf(request));
      }
      return { performances, deviations };
    });

    // Ids that are not open to the caller are left out, so the answer can be shorter than the
    // question.
    app.post(
      `${base}/rider/progress/latest/details`,
      { schema: { body: Type.Object({ analysesIds: Type.Array(Type.String()) }) } },
      async (request) => ({
        details: analysesOpenTo(database, signedIn(request))
          .filter(({ id }) => request.body.analysesIds.includes(id))
          .map((analysis) => ({ id: analysis.id, deviations: deviationsOf(analysis, readerOf(request)) })),
      }),
    );

    app.get(
      `${base}/horse/progress-list`,
      { schema: { querystring: Type.Object({ studentId: Type.Optional(Type.String()) }) } },
      async (request) => ({
        horsesIds: [...new Set(finished(request, 'horse', request.query.studentId).map(horseIdOf))],
      }),
    );

    app.get(
      `${base}/horse/progress`,
      { schema: { querystring: Type.Object({ ...OfStudent.properties, horseId: Type.Optional(Type.String()) }) } },
      async (request) => ({
        performances: finished(request, 'horse', request.query.sharedWith)
          .filter((analysis) => horseIdOf(analysis) === (request.query.horseId ?? null))
          .map((analysis) => ({ ...entryOf(analysis), pace: analysis.pace })),
      }),
    );
  };
