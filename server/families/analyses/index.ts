/*
 * Registers the parts one after another on the same app, and then lets the analyser resume, so its
 * work goes on only when all routes are there.
 */
import type { FastifyPluginAsync } from 'fastify';
import type { Services } from '../../services';
import { capture } from './capture';
import { lists } from './lists';
import { progress } from './progress';
import { results } from './results';
import { sharing } from './sharing';

/** Ride analyses, of the rider's seat and of the horse. */
export const analyses =
  (services: Services): FastifyPluginAsync =>
  async (app) => {
    for (const part of [capture, lists, results, progress, sharing]) await app.register(part(services));
    services.analyser.resume();
  };
