import type { FastifyPluginAsync } from 'fastify';

/** No live lesson can be held yet, so none is recorded. */
export const recordedLessons: FastifyPluginAsync = async (app) => {
  app.get('/training-sessions/archive/all', async () => ({ sessions: [] }));
};
