import { type ActionReducerMapBuilder, createReducer } from '@reduxjs/toolkit';
import {
  addTopicLike,
  addTopicToSaved,
  addTopicView,
  failureStatus,
  getSavedTopics,
  getTopic,
  getTopics,
  getTopicsForPremium,
  getTopicsSeries,
  removeTopicFromSaved,
  removeTopicLike,
  type TopicsPage,
  type TopicVideo,
} from '@/core/api';
import { apiRequest, defineRequest, type RequestFamily } from '@/core/store';
import { trackPart } from '../trackPart';
import { type Presses, trackSwitch } from '../trackSwitch';
import { loadingDisciplineDetails } from '../trainers';

export type TopicLikesAndSaves = Pick<TopicVideo, 'isLikedByMe' | 'likes' | 'isSavedByMe'>;

type Part<Data> = { data: Data | null; loading: boolean; error: boolean };

/** For a record that several screens share: the id of the video that it holds or is being loaded for. */
type Asked = { askedId: string | null };

type TopicsState = {
  /** By video id: the one place where likes and saves change, laid over every video that is shown. */
  topicsLikesAndSaves: Record<string, TopicLikesAndSaves>;
  likePresses: Presses;
  savePresses: Presses;
  list: Part<TopicsPage>;
  details: Part<TopicVideo> & Asked & { isGone: boolean };
  series: Part<TopicVideo[]> & Asked;
  saved: Part<TopicVideo[]>;
  forPremium: Part<TopicVideo[]>;
  disciplineDetails: { data: TopicVideo[] | null };
  haveRecentlySavedVideo: boolean;
};

const notAskedFor = { data: null, loading: false, error: false };
const notLoaded = { data: null, loading: true, error: false };

const initialState: TopicsState = {
  topicsLikesAndSaves: {},
  likePresses: {},
  savePresses: {},
  list: notAskedFor,
  details: { ...notLoaded, askedId: null, isGone: false },
  series: { ...notLoaded, askedId: null },
  saved: notLoaded,
  forPremium: notLoaded,
  disciplineDetails: { data: null },
  haveRecentlySavedVideo: false,
};

const loadingList = defineRequest<TopicsPage, { count: number; skip: number }>('LOAD_TOPICS').inPart('topics.list');
const loadingDetails = defineRequest<TopicVideo, { id: string }>('LOAD_TOPIC_DETAILS').inPart('topics.details');
const loadingSeries = defineRequest<TopicVideo[], { id: string }>('LOAD_TOPICS_SERIES').inPart('topics.series');
const loadingSaved = defineRequest<TopicVideo[]>('LOAD_TOPICS_SAVED');
const loadingForPremium = defineRequest<{ topics: TopicVideo[] }>('LOAD_TOPICS_FOR_PREMIUM');
const liking = defineRequest<unknown, { id: string }>('TOPIC_LIKE_ADD');
const unliking = defineRequest<unknown, { id: string }>('TOPIC_LIKE_REMOVE');
const saving = defineRequest<unknown, { id: string }>('TOPIC_SAVED_ADD');
const unsaving = defineRequest<unknown, { id: string }>('TOPIC_SAVED_REMOVE');

export const loadTopics = (filter: string, interestIds: number[], count: number, skip: number) =>
  loadingList.send(() => getTopics(filter, interestIds, count, skip), { count, skip }, { joinsPart: skip > 0 });
export const loadTopicDetails = (id: string) => loadingDetails.send(() => getTopic(id), { id });
export const loadTopicsSeries = (id: string) => loadingSeries.send(() => getTopicsSeries(id), { id });
export const loadSavedTopics = () => loadingSaved.send(getSavedTopics);
export const loadTopicsForPremium = () => loadingForPremium.send(getTopicsForPremium);
const likeOf = (id: string) => ({ lineKey: `topics.like.${id}` });
const saveOf = (id: string) => ({ lineKey: `topics.save.${id}` });
export const likeTopic = (id: string) => liking.send(() => addTopicLike(id), { id }, likeOf(id));
export const unlikeTopic = (id: string) => unliking.send(() => removeTopicLike(id), { id }, likeOf(id));
export const saveTopic = (id: string) => saving.send(() => addTopicToSaved(id), { id }, saveOf(id));
export const removeSavedTopic = (id: string) => unsaving.send(() => removeTopicFromSaved(id), { id }, saveOf(id));
export const registerTopicView = (id: string) => apiRequest(['TOPIC_VIEW'], () => addTopicView(id));

type LikesAndSaves = Pick<TopicsState, 'topicsLikesAndSaves'>;

const takeLikesAndSaves = ({ topicsLikesAndSaves }: LikesAndSaves, videos: TopicVideo[]) => {
  for (const { id, isLikedByMe, likes, isSavedByMe } of videos) {
    topicsLikesAndSaves[id] = { isLikedByMe, likes, isSavedByMe };
  }
};

const markLiked = ({ topicsLikesAndSaves }: LikesAndSaves, id: string, isLikedByMe: boolean) => {
  const video = topicsLikesAndSaves[id];
  if (!video || video.isLikedByMe === isLikedByMe) return;
  video.isLikedByMe = isLikedByMe;
  video.likes += isLikedByMe ? 1 : -1;
};

const markSaved = ({ topicsLikesAndSaves }: LikesAndSaves, id: string, isSavedByMe: boolean) => {
  const video = topicsLikesAndSaves[id];
  if (video) video.isSavedByMe = isSavedByMe;
};

const trackVideos = <Result>(
  builder: ActionReducerMapBuilder<TopicsState>,
  name: 'saved' | 'forPremium',
  request: RequestFamily<Result, object>,
  videosOf: (result: Result) => TopicVideo[],
) =>
  trackPart(builder, request, (state) => state[name], {
    succeeded: (part, { result }, state) => {
      part.data = videosOf(result);
      takeLikesAndSaves(state, part.data);
    },
  });

export const topics = createReducer(initialState, (builder) => {
  trackSwitch(builder, {
    turnOn: liking,
    turnOff: unliking,
    idOf: ({ id }) => id,
    pressesOf: ({ likePresses }) => likePresses,
    isOn: ({ topicsLikesAndSaves }, id) => topicsLikesAndSaves[id]?.isLikedByMe,
    show: markLiked,
  });
  trackSwitch(builder, {
    turnOn: saving,
    turnOff: unsaving,
    idOf: ({ id }) => id,
    pressesOf: ({ savePresses }) => savePresses,
    isOn: ({ topicsLikesAndSaves }, id) => topicsLikesAndSaves[id]?.isSavedByMe,
    show: markSaved,
    settled: ({ saved }, id, isSaved) => {
      if (!isSaved && saved.data) saved.data = saved.data.filter((video) => video.id !== id);
    },
  });
  builder.addCase(loadingDisciplineDetails.succeeded, (state, { result: { featuredVideos } }) => {
    state.disciplineDetails.data = featuredVideos;
    takeLikesAndSaves(state, featuredVideos);
  });
  trackPart(builder, loadingList, ({ list }) => list, {
    succeeded: (list, { skip, result }, state) => {
      if (skip === 0) list.data = result;
      else if (list.data) {
        list.data.topics.push(...result.topics);
        list.data.hasMore = result.hasMore;
      }
      takeLikesAndSaves(
        state,
        result.topics.flatMap(({ video }) => video ?? []),
      );
    },
  });
  trackPart(builder, loadingDetails, ({ details }) => details, {
    requested: (part, { id }) => {
      part.askedId = id;
    },
    succeeded: (details, { result }, state) => {
      details.data = result;
      takeLikesAndSaves(state, [result]);
    },
    failed: (details, { error }) => {
      details.isGone = failureStatus(error) === 404;
    },
  });
  trackPart(builder, loadingSeries, ({ series }) => series, {
    requested: (part, { id }) => {
      part.askedId = id;
    },
    succeeded: (series, { result }, state) => {
      series.data = result;
      takeLikesAndSaves(state, result);
    },
  });
  trackVideos(builder, 'saved', loadingSaved, (videos) => videos);
  trackVideos(builder, 'forPremium', loadingForPremium, (result) => result.topics);
  builder.addMatcher(
    ({ type }) => type === saving.requested.type,
    (state) => {
      state.haveRecentlySavedVideo = true;
    },
  );
});
