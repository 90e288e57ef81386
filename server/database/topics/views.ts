import { interests } from '../../reference/people';
import type { Database } from '../database';
import { addressOf, type Reader } from '../views';
import type { Topic, TopicMarks } from './records';

export const countMarks = (marks: TopicMarks, { id }: Topic) =>
  Object.values(marks).filter((ids) => ids.includes(id)).length;

export const seriesOf = (database: Database, headId: string) =>
  database.records.topics.filter(({ id, parentId }) => (parentId ?? id) === headId);

export function topicVideo(database: Database, topic: Topic, reader: Reader) {
  const { topicLikes, savedTopics } = database.records;
  const { account, language } = reader;
  return {
    id: topic.id,
    parentId: topic.parentId ?? null,
    heading: topic.heading[language],
    shortDesc: topic.shortDesc[language],
    thumbnailUrl: addressOf(`/pictures/${topic.picture}`, reader),
    videoUrl: addressOf(`/pictures/${topic.clip}`, reader),
    otherVideosInSeries: seriesOf(database, topic.parentId ?? topic.id).length - 1,
    interests: topic.interestIds
      .flatMap((interestId) => interests.find(({ id }) => id === interestId) ?? [])
      .map(({ name, colorCode }) => ({ displayName: name[language], colorCode })),
    likes: topic.otherLikes + countMarks(topicLikes, topic),
    isLikedByMe: topicLikes[account.id]?.includes(topic.id) ?? false,
    isSavedByMe: savedTopics[account.id]?.includes(topic.id) ?? false,
  };
}

export const featuredVideosOf = (database: Database, interestId: number, reader: Reader) =>
  database.records.topics
    .filter(({ interestIds }) => interestIds.includes(interestId))
    .slice(0, 3)
    .map((topic) => topicVideo(database, topic, reader));
