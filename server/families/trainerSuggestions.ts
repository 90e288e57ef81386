import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { stands } from '../database/bookings/status';
import type { Account } from '../database/people/records';
import { day } from '../database/time';
import type { TrainerOccasion } from '../database/trainers/records';
import { trainersTeaching } from '../database/trainers/teaching';
import { trainerRecord } from '../database/views';
import { readerOf } from '../http/reader';
import { signedIn } from '../http/request';
import type { Services } from '../services';

const RANKED_DAYS = 7;
const RANKED_TRAINERS = 10;

/** Trainers whom a rider is shown without searching. */
export const trainerSuggestions =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const trainers = () => database.records.accounts.filter(({ type }) => type === 'Trainer');

    const recordsOf = (request: FastifyRequest, accounts: Account[]) =>
      accounts.map((account) => trainerRecord(database, account, readerOf(request)));

    const ranking = (request: FastifyRequest, occasions: TrainerOccasion[], field: string) => {
      const since = Date.now() - RANKED_DAYS * day;
      const counts = new Map<string, number>();
      for (const { trainerId, at } of occasions) {
        if (Date.parse(at) > since) counts.set(trainerId, (counts.get(trainerId) ?? 0) + 1);
      }
      const countOf = ({ id }: { id: string }) => counts.get(id) ?? 0;
      const ranked = trainers().sort((one, other) => countOf(other) - countOf(one));
      return recordsOf(request, ranked.slice(0, RANKED_TRAINERS)).map((record) => ({
        ...record,
        [field]: countOf(record),
      }));
    };

    app.get('/suggestion/trainers', async (request) => {
      const fitting = trainersTeaching(database, signedIn(request).rider.interests);
      return recordsOf(request, fitting.length > 0 ? fitting : trainers().slice(0, 6));
    });

    app.get(
      '/suggestion/trainers/:interestId',
      { schema: { params: Type.Object({ interestId: Type.String() }) } },
      async (request) => recordsOf(request, trainersTeaching(database, [Number(request.params.interestId)])),
    );

    app.get('/suggestion/trainers/most-viewed', async (request) =>
      ranking(request, database.records.profileViews, 'numberOfProfileViews'),
    );

    app.get('/suggestion/trainers/most-booked', async (request) => {
      const booked = database.records.bookings
        .filter(stands)
        .map(({ trainerId, createdAt }) => ({ trainerId, at: createdAt }));
      return ranking(request, booked, 'numberOfTrainerBookings');
    });
  };
