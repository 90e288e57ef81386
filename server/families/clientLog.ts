import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { Services } from '../services';

const LogEvent = Type.Object({
  logLevel: Type.Integer({ minimum: 1, maximum: 5 }),
  tag: Type.String(),
  logDate: Type.String({ format: 'date-time' }),
  message: Type.String(),
  data: Type.Union([Type.String(), Type.Null()]),
});

/** The app's own log. It is checked and dropped; tests read it from the list of received requests. */
export const clientLog =
  ({ settings }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.get('/client-log/log-levels', async () => ({ logLevels: settings.logLevels }));
    app.post('/client-log', { schema: { body: Type.Object({ events: Type.Array(LogEvent) }) } }, async () => ({}));
  };
