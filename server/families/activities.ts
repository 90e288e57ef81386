import type { FastifyPluginAsync } from 'fastify';

/** Bookings and recorded lessons. Nobody can book yet, so the lists are empty. */
export const activities: FastifyPluginAsync = async (app) => {
  for (const list of ['upcoming', 'requests', 'requests/reversed', 'history']) {
    app.post(`/activities/${list}`, async () => []);
  }
  app.get('/training-sessions/archive/all', async () => ({ sessions: [] }));
};
