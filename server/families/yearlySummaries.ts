import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { emptyYear } from '../database/summaries/records';
import { addressOf, photoAltSizes } from '../database/views';
import { readerOf } from '../http/reader';
import { refuse } from '../http/refusal';
import type { Services } from '../services';

const JULY = 6;

/** The year that the app offers: from July on the present one. */
export const newestSummaryYear = (now = new Date()) => now.getUTCFullYear() - (now.getUTCMonth() < JULY ? 1 : 0);

export const yearlySummaries =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const params = Type.Object({ year: Type.String({ pattern: '^\\d+$' }) });

    app.get('/yearly-summaries/:year', { schema: { params } }, async (request) => {
      const reader = readerOf(request);
      const { accounts, horses, yearlySummaries: byAccount } = database.records;
      const years = byAccount[reader.account.id] ?? [emptyYear];
      const summary = years[newestSummaryYear() - Number(request.params.year)];
      if (!summary) throw refuse(404, 'SUMMARY_DOES_NOT_EXIST');

      const { photos, digitalTrainings, topHorse, ...figures } = summary;
      const trainer = accounts.find(({ id }) => id === digitalTrainings?.trainerId);
      const horse = horses.find(({ id }) => id === topHorse?.horseId);
      return {
        ...figures,
        photos: photos.map((file) => ({ fileUrl: addressOf(`/pictures/${file}`, reader) })),
        digitalTrainings: trainer && {
          count: digitalTrainings?.count,
          trainer: { name: trainer.name, photos: photoAltSizes(trainer.photo, reader) },
        },
        topHorse: horse && {
          name: horse.name,
          avatar: addressOf(horse.photo?.path ?? null, reader),
          eventsCount: topHorse?.eventsCount,
        },
      };
    });
  };
