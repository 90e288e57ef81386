import type { FastifyPluginAsync } from 'fastify';
import type { Services } from '../../services';
import { attachments } from './attachments';
import { calendar } from './calendar';
import { checklists } from './checklists';
import { horseEvents } from './horseEvents';

export const diary =
  (services: Services): FastifyPluginAsync =>
  async (app) => {
    for (const routes of [calendar, horseEvents, attachments, checklists]) await app.register(routes(services));
  };
