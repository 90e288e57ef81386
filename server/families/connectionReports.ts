import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';

const origin = { sessionId: Type.String(), platform: Type.Union([Type.Literal('android'), Type.Literal('ios')]) };
const Figure = Type.Optional(Type.String());

const StreamQuality = Type.Object({ ...origin, data: Type.String() });

const FailedConnection = Type.Object({
  ...origin,
  videoBitRate: Figure,
  videoLossPercent: Figure,
  audioBitRate: Figure,
  audioLossPercent: Figure,
  error: Type.Union([Type.Null(), Type.String()]),
});

/** What the app has measured of its line to the live-video service: checked, and kept only in the log of requests. */
export const connectionReports: FastifyPluginAsyncTypebox = async (app) => {
  const stream = '/training-sessions/stream';
  app.post(`${stream}/logStreamQualityMetrics`, { schema: { body: StreamQuality } }, async () => ({}));
  app.post(`${stream}/logFailedConnectionMetrics`, { schema: { body: FailedConnection } }, async () => ({}));
};
