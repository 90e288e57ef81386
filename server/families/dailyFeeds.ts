import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import { horseFor } from '../database/horses/access';
import type { DailyFeed } from '../database/horses/records';
import type { Language } from '../database/people/records';
import { refuse } from '../http/refusal';
import { languageOf, signedIn } from '../http/request';
import { standardMealNames, standardMeals } from '../reference/standardMeals';
import type { Services } from '../services';

const Text = Type.Optional(Type.Union([Type.String(), Type.Null()]));
const Lines = Type.Optional(Type.Array(Type.Object({ name: Text, amount: Text }, { additionalProperties: false })));

const Meal = Type.Object({
  horseId: Type.String(),
  templateId: Text,
  name: Text,
  time: Type.String({ pattern: '^([01]?\\d|2[0-3]):[0-5]?\\d:[0-5]?\\d$' }),
  hayFeeds: Lines,
  hardFeeds: Lines,
  supplements: Lines,
  notes: Text,
});

const FeedId = Type.Object({ feedId: Type.String() });

const standardMealTypes = Object.keys(standardMeals) as (keyof typeof standardMeals)[];

const contentOf = (meal: Static<typeof Meal>) => ({
  name: meal.name ?? null,
  time: meal.time.replace(/\b\d\b/g, '0$&'),
  hayFeeds: meal.hayFeeds ?? [],
  hardFeeds: meal.hardFeeds ?? [],
  supplements: meal.supplements ?? [],
  notes: meal.notes ?? null,
});

/** The standard meals in the order of the day, a template where one is not saved, and then those named by people. */
const listOfMeals = (saved: DailyFeed[], language: Language, horseId?: string) => {
  const standard = standardMealTypes.flatMap<object>((type) => {
    const templateId = standardMeals[type];
    const meals = saved.filter((feed) => feed.templateId === templateId);
    const name = standardMealNames[type][language];
    return meals.length > 0 ? meals.map((feed) => ({ ...feed, type, name })) : [{ templateId, type, horseId }];
  });
  const custom = saved.filter((feed) => feed.templateId === null).map((feed) => ({ ...feed, type: 'custom' }));
  return { horseDailyFeeds: [...standard, ...custom] };
};

export const dailyFeeds =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const feedWith = (feedId: string) => {
      const feed = database.records.dailyFeeds.find(({ id }) => id === feedId);
      if (!feed) throw refuse(404, 'FEED_DOES_NOT_EXIST');
      return feed;
    };

    app.get(
      '/trainingDiary/dailyFeeds/v2/:horseId',
      { schema: { params: Type.Object({ horseId: Type.String() }) } },
      async (request) => {
        if (!request.params.horseId) return listOfMeals([], languageOf(request));
        const { id } = horseFor(database, request.params.horseId, signedIn(request));
        const saved = database.records.dailyFeeds.filter(({ horseId }) => horseId === id);
        return listOfMeals(saved, languageOf(request), id);
      },
    );

    app.post('/trainingDiary/dailyFeeds/v2', { schema: { body: Meal } }, async (request) => {
      const account = signedIn(request);
      const { horseId, templateId = null } = request.body;
      horseFor(database, horseId, account, 'updateHorse');
      if (templateId !== null && !Object.values<string>(standardMeals).includes(templateId)) {
        throw refuse(400, 'UNKNOWN_TEMPLATE');
      }
      const id = randomUUID();
      database.records.dailyFeeds.push({ id, horseId, authorId: account.id, templateId, ...contentOf(request.body) });
      return { id };
    });

    app.patch('/trainingDiary/dailyFeeds/v2/:feedId', { schema: { params: FeedId, body: Meal } }, async (request) => {
      const feed = feedWith(request.params.feedId);
      horseFor(database, feed.horseId, signedIn(request), 'updateHorse');
      Object.assign(feed, contentOf({ ...feed, ...request.body }));
      return {};
    });

    app.delete('/trainingDiary/dailyFeeds/:feedId', { schema: { params: FeedId } }, async (request) => {
      const account = signedIn(request);
      const feed = feedWith(request.params.feedId);
      horseFor(database, feed.horseId, account);
      if (feed.authorId !== account.id) throw refuse(403, 'NOT_YOUR_FEED');
      database.records.dailyFeeds = database.records.dailyFeeds.filter((other) => other !== feed);
      return {};
    });
  };
