/*
 * Gathers the booking routes into one plugin. Each part takes the services and gives back a plugin
 * of its own, and the loop awaits one registration before it starts the next. All parts receive
 * the same services object, and so share one database.
 */
import type { FastifyPluginAsync } from 'fastify';
import type { Services } from '../../services';
import { answers } from './answers';
import { calendar } from './calendar';
import { feedback } from './feedback';
import { lists } from './lists';
import { oneBooking } from './oneBooking';
import { proposals } from './proposals';
import { ratings } from './ratings';
import { requests } from './requests';
import { students } from './students';
import { timeSlots } from './timeSlots';

/** Time slots and bookings, which the app calls activities. */
export const bookings =
  (services: Services): FastifyPluginAsync =>
  async (app) => {
    for (const part of [
      timeSlots,
      calendar,
      requests,
      proposals,
      lists,
      answers,
      oneBooking,
      feedback,
      ratings,
      students,
    ]) {
      await app.register(part(services));
    }
  };
