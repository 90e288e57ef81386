/*
 * Serves one stored analysis to its owner. The handler finds the record by id, refuses an unknown
 * id with 404 and somebody else's with 403, and sends what remains of the record.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { refuse } from '../http/refusal';
import { signedIn } from '../http/request';
import type { Services } from '../services';

/** Results of ride analyses. Nobody can film yet: there is the one that a partner's link opens. */
export const analyses =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.get(
      '/trask-tools/analysis/rider/:analysisId',
      { schema: { params: Type.Object({ analysisId: Type.String() }) } },
      async (request) => {
        const analysis = database.records.analyses.find(({ id }) => id === request.params.analysisId);
        if (!analysis) throw refuse(404, 'ANALYSIS_DOES_NOT_EXIST');
        // The owner's id is split off here: the check below needs it, and the answer goes out
        // without it.
        const { ownerId, ...analysisResults } = analysis;
        if (ownerId !== signedIn(request).id) throw refuse(403, 'NOT_YOUR_ANALYSIS');
        return { analysisResults };
      },
    );
  };
