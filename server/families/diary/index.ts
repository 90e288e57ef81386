/*
 * Joins the diary's route plugins into one: each is built from the same services and registered in
 * the order of the array, one awaited before the next.
 */
import type { FastifyPluginAsync } from 'fastify';
import type { Services } from '../../services';
import { attachments } from './attachments';
import { calendar } from './calendar';
import { checklists } from './checklists';
import { eventPages } from './eventPages';
import { horseEvents } from './horseEvents';
import { statistics } from './statistics';

export const diary =
  (services: Services): FastifyPluginAsync =>
  async (app) => {
    for (const routes of [calendar, eventPages, statistics, horseEvents, attachments, checklists])
      await app.register(routes(services));
  };
