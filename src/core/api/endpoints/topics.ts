import { getJson, postJson } from '../client';
import { path, repeated } from '../query';
import type { TopicInterest, TopicsPage, TopicVideo } from '../records';

export const getTopicsInterests = () => getJson<{ interests: TopicInterest[] }>('/topics/interests');

export const getTopics = (
  filterId: string,
  interestIds: readonly number[] | undefined,
  count: number,
  skip: number,
) => {
  const page = path`/topics?count=${count}&skip=${skip}&filter=${filterId}`;
  return getJson<TopicsPage>(interestIds?.length ? `${page}&${repeated('t', interestIds)}` : page);
};

export const getTopic = (topicId: string) => getJson<TopicVideo>(path`/topics/${topicId}`);

export const getTopicsSeries = (seriesId: string) => getJson<TopicVideo[]>(path`/topics/series/${seriesId}`);

export const getSavedTopics = () => getJson<TopicVideo[]>('/topics/saved');

export const getTopicsForPremium = () => getJson<{ topics: TopicVideo[] }>('/topics/for-premium');

export const addTopicToSaved = (topicId: string) => postJson(path`/topics/addSaved/${topicId}`);

export const removeTopicFromSaved = (topicId: string) => postJson(path`/topics/removeSaved/${topicId}`);

export const addTopicLike = (topicId: string) => postJson(path`/topics/addLike/${topicId}`);

export const removeTopicLike = (topicId: string) => postJson(path`/topics/removeLike/${topicId}`);

export const addTopicView = (topicId: string) => postJson(path`/topics/markAsViewed/${topicId}`);
