import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import type { Account } from '../database/people/records';
import type { Topic, TopicMarks } from '../database/topics/records';
import { countMarks, seriesOf, topicVideo } from '../database/topics/views';
import { addressOf } from '../database/views';
import { readerOf } from '../http/reader';
import { refuse } from '../http/refusal';
import { languageOf, listOf, signedIn } from '../http/request';
import { oneOf } from '../http/schemas';
import { interests } from '../reference/people';
import type { Services } from '../services';

const Filter = oneOf('topContent', 'mostViewed', 'myLiked', 'mySaved');
const Count = Type.String({ pattern: '^\\d+$' });

const Page = Type.Object({
  count: Count,
  skip: Count,
  filter: Filter,
  t: Type.Optional(Type.Union([Type.String(), Type.Array(Type.String())])),
});

const byId = { schema: { params: Type.Object({ id: Type.String() }) } };

const DIARY_BANNER_PLACE = 3;

const markings = [
  ['addLike', 'topicLikes', true],
  ['removeLike', 'topicLikes', false],
  ['addSaved', 'savedTopics', true],
  ['removeSaved', 'savedTopics', false],
  ['markAsViewed', 'topicViews', true],
] as const;

/** The videos of the feed. */
export const topics =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const topicOf = (id: string) => {
      const topic = database.records.topics.find((candidate) => candidate.id === id);
      if (!topic) throw refuse(404, 'TOPIC_DOES_NOT_EXIST');
      return topic;
    };

    const videosOf = (request: FastifyRequest, list: Topic[]) =>
      list.map((topic) => topicVideo(database, topic, readerOf(request)));

    const lastMarkedFirst = (marks: TopicMarks, { id }: Account) => (marks[id] ?? []).map(topicOf).reverse();

    const filtered = (filter: Static<typeof Filter>, account: Account) => {
      const { topics: all, topicLikes, savedTopics, topicViews } = database.records;
      if (filter === 'myLiked') return lastMarkedFirst(topicLikes, account);
      if (filter === 'mySaved') return lastMarkedFirst(savedTopics, account);
      const videos = all.filter(({ isWebinar }) => !isWebinar);
      const viewsOf = (topic: Topic) => topic.otherViews + countMarks(topicViews, topic);
      return filter === 'mostViewed' ? videos.sort((one, other) => viewsOf(other) - viewsOf(one)) : videos;
    };

    app.get('/topics', { schema: { querystring: Page } }, async (request) => {
      const { filter, t } = request.query;
      const [count, skip] = [Number(request.query.count), Number(request.query.skip)];
      const account = signedIn(request);
      const wanted = listOf(t).map(Number);
      const entries: (Topic | 'diary')[] = filtered(filter, account).filter(
        ({ interestIds }) => wanted.length === 0 || interestIds.some((id) => wanted.includes(id)),
      );
      if (account.type === 'Rider' && filter === 'topContent' && entries.length > DIARY_BANNER_PLACE)
        entries.splice(DIARY_BANNER_PLACE, 0, 'diary');
      return {
        topics: entries
          .slice(skip, skip + count)
          .map((entry) =>
            entry === 'diary'
              ? { startUsingTrainingDiary: true }
              : { video: topicVideo(database, entry, readerOf(request)) },
          ),
        hasMore: skip + count < entries.length,
      };
    });

    app.get('/topics/interests', async (request) => ({
      interests: interests.map(({ id, name, colorCode }) => ({
        id,
        displayName: name[languageOf(request)],
        colorCode,
        isSelected: signedIn(request).rider.interests.includes(id),
      })),
    }));

    app.get('/topics/saved', async (request) => videosOf(request, filtered('mySaved', signedIn(request))));

    app.get('/topics/for-premium', async (request) => ({
      topics: videosOf(
        request,
        database.records.topics.filter(({ isWebinar }) => isWebinar),
      ),
    }));

    app.get('/topics/series/:id', byId, async (request) =>
      videosOf(request, seriesOf(database, topicOf(request.params.id).id)),
    );

    app.get('/topics/:id', byId, async (request) => {
      const topic = topicOf(request.params.id);
      const reader = readerOf(request);
      return {
        ...topicVideo(database, topic, reader),
        longDesc: topic.longDesc?.[reader.language] ?? null,
        featuredTrainers: topic.trainerIds
          .flatMap((id) => database.account(id) ?? [])
          .map(({ id, name, photo }) => ({ id, name, photo: addressOf(photo?.path ?? null, reader) })),
      };
    });

    for (const [action, collection, isMarked] of markings) {
      app.post(`/topics/${action}/:id`, byId, async (request) => {
        const { id } = topicOf(request.params.id);
        const marks = database.records[collection];
        const accountId = signedIn(request).id;
        const ids = new Set(marks[accountId]);
        if (isMarked) ids.add(id);
        else ids.delete(id);
        marks[accountId] = [...ids];
        return {};
      });
    }
  };
