import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { finishedAnalysis, sampleMetrics } from '../database/analyses/samples';
import { day } from '../database/time';
import { Pace, TrackingMode } from '../families/analyses/schemas';
import type { Services } from '../services';

const ManyAnalyses = Type.Object({
  ownerId: Type.String(),
  count: Type.Integer({ minimum: 0, maximum: 5000 }),
  trackingMode: Type.Optional(TrackingMode),
  pace: Type.Optional(Pace),
  horseId: Type.Optional(Type.String()),
});

const Step = Type.Object({
  analysisId: Type.String(),
  progress: Type.Number({ minimum: 0, maximum: 1 }),
  startedMsAgo: Type.Optional(Type.Number()),
});

export const analysisControls =
  ({ database, analyser }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.post('/many-analyses', { schema: { body: ManyAnalyses } }, async ({ body }) => {
      const { ownerId, count, trackingMode = 'rider', pace = 'trot', horseId = null } = body;
      const many = Array.from({ length: count }, (_, index) => {
        const date = new Date(Date.now() - (count - index) * day).toISOString().slice(0, 10);
        const metrics = sampleMetrics(trackingMode, pace, index / count, index);
        return finishedAnalysis({ ownerId, name: `Ride ${index + 1}`, date, trackingMode, pace, metrics, horseId });
      });
      const others = database.records.rideAnalyses.filter((one) => (one.sharedWithId ?? one.ownerId) !== ownerId);
      database.records.rideAnalyses = others.concat(many);
      return { ids: many.map(({ id }) => id) };
    });

    app.post('/analysis-progress', { schema: { body: Step } }, async ({ body }) => {
      analyser.halt(body.analysisId);
      analyser.report(body.analysisId, body.progress, Date.now() - (body.startedMsAgo ?? 0));
      return {};
    });

    app.post(
      '/analysis-reminder-due',
      { schema: { body: Type.Object({ userId: Type.String() }) } },
      async ({ body }) => {
        database.records.analysisInvitations[body.userId] = new Date(0).toISOString();
        return {};
      },
    );
  };
