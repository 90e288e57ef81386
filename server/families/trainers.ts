import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { personIn } from '../database/people/personIn';
import { trainerRecord } from '../database/views';
import { readerOf } from '../http/reader';
import { signedInRider } from '../http/request';
import type { Services } from '../services';

const Search = Type.Object({
  name: Type.Optional(Type.String()),
  competenceId: Type.Optional(Type.String()),
  district: Type.Optional(Type.String()),
  country: Type.Optional(Type.String()),
  limit: Type.String({ pattern: '^\\d+$' }),
  skip: Type.Optional(Type.String({ pattern: '^\\d+$' })),
});

/** Finds trainers and shows their public profiles. */
export const trainers =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.get('/users', { schema: { querystring: Search } }, async (request) => {
      const { name, competenceId, district, country, limit, skip = '0' } = request.query;
      const found = database.records.accounts.filter(
        ({ type, trainer, ...account }) =>
          type === 'Trainer' &&
          (!name || account.name.toLowerCase().includes(name.toLowerCase())) &&
          (!competenceId || trainer.competences.includes(Number(competenceId))) &&
          (!district || account.district === district) &&
          (!country || account.country === country),
      );
      const page = found.slice(Number(skip), Number(skip) + Number(limit));
      return page.map((trainer) => trainerRecord(database, trainer, readerOf(request)));
    });

    app.get('/users/Trainer/:id', { schema: { params: Type.Object({ id: Type.String() }) } }, async (request) =>
      trainerRecord(database, personIn(database, 'Trainer', request.params.id), readerOf(request)),
    );

    app.post(
      '/book-and-connect/log/trainer-profile-viewed',
      { schema: { body: Type.Object({ trainerId: Type.String(), context: Type.String() }) } },
      async (request) => {
        signedInRider(request);
        const { id } = personIn(database, 'Trainer', request.body.trainerId);
        database.records.profileViews.push({ trainerId: id, at: new Date().toISOString() });
        return {};
      },
    );
  };
