import type { TopicVideo } from '@/core/api';
import { serve } from '@/core/api/testServer';
import { createStore } from '../store';
import {
  getSavedTopics,
  getTopicDetails,
  getTopics,
  getTopicsInterestsList,
  haveRecentlySavedVideo,
  likeTopic,
  loadSavedTopics,
  loadTopicDetails,
  loadTopics,
  loadTopicsInterests,
  loadWeekHorseEventsForAllMyHorses,
  removeSavedTopic,
  saveTopic,
} from '.';

afterEach(() => jest.useRealTimers());

const video = (id: string) => ({ id, likes: 3, isLikedByMe: false, isSavedByMe: false }) as TopicVideo;

it('shows a like wherever the video is shown and draws no other card anew', async () => {
  const { dispatch, getState } = createStore();
  serve(({ path }) => {
    if (path === '/topics/a') return { body: video('a') };
    if (path === '/topics')
      return { body: { topics: [{ video: video('a') }, { video: video('b') }, {}], hasMore: false } };
    return {};
  });
  await dispatch(loadTopics('topContent', [], 5, 0));
  await dispatch(loadTopicDetails('a'));
  const before = getTopics(getState());

  const liked = dispatch(likeTopic('a'));
  const after = getTopics(getState());
  expect(after?.[0]?.video).toMatchObject({ likes: 4, isLikedByMe: true });
  expect(getTopicDetails(getState())).toMatchObject({ likes: 4, isLikedByMe: true });
  expect(after?.[1]).toBe(before?.[1]);
  expect(after?.[2]).toBe(before?.[2]);
  await liked;

  serve(() => ({ status: 500 }));
  dispatch(likeTopic('a'));
  const refused = dispatch(likeTopic('b'));
  expect(getTopics(getState())?.[0]).toBe(after?.[0]);
  await expect(refused).rejects.toThrow();
  expect(getTopics(getState())?.[1]?.video).toMatchObject({ likes: 3, isLikedByMe: false });
});

it('appends next pages and replaces the list with a first page', async () => {
  const { dispatch, getState } = createStore();
  serve(({ query }) => ({ body: { topics: [{ video: video(`${query.get('skip')}`) }], hasMore: true } }));
  const shown = () => getTopics(getState())?.map((item) => item.video?.id);
  await dispatch(loadTopics('topContent', [1, 2], 5, 5));
  expect(shown()).toBeUndefined();
  await dispatch(loadTopics('topContent', [1, 2], 5, 0));
  await Promise.all([5, 10].map((skip) => dispatch(loadTopics('topContent', [1, 2], 5, skip))));
  expect(shown()).toEqual(['0', '5', '10']);
  await dispatch(loadTopics('topContent', [1, 2], 5, 0));
  expect(shown()).toEqual(['0']);
});

it('takes a video out of the saved ones once the server has, and remembers that one was ever saved', async () => {
  const { dispatch, getState } = createStore();
  serve(({ path }) => (path === '/topics/saved' ? { body: [video('a'), video('b')] } : {}));
  await dispatch(removeSavedTopic('a'));
  expect(getSavedTopics(getState())).toBeUndefined();
  await dispatch(loadSavedTopics());
  const removed = dispatch(removeSavedTopic('a'));
  expect(getSavedTopics(getState())).toHaveLength(2);
  await removed;
  expect(getSavedTopics(getState())?.map(({ id }) => id)).toEqual(['b']);

  expect(haveRecentlySavedVideo(getState())).toBe(false);

  serve(({ method }) => ({ status: method === 'DELETE' ? 200 : 500 }));
  await Promise.allSettled([dispatch(removeSavedTopic('b')), dispatch(saveTopic('b'))]);
  expect(getSavedTopics(getState())).toEqual([]);
  expect(haveRecentlySavedVideo(getState())).toBe(true);
});

it.each([
  ['2024-06-02T23:59', '2024-05-27T00:00:00.000Z', '2024-06-02T00:00:00.000Z'],
  ['2024-06-03T00:00', '2024-06-03T00:00:00.000Z', '2024-06-09T00:00:00.000Z'],
])('asks at %s for the diary from %s to %s', async (now, from, to) => {
  jest.useFakeTimers({ now: new Date(now), doNotFake: ['setTimeout', 'queueMicrotask', 'nextTick'] });
  const asked = serve(() => ({ body: { events: [], analyses: [] } }));
  const { dispatch, getState } = createStore();
  await dispatch(loadWeekHorseEventsForAllMyHorses());
  expect(decodeURIComponent(asked[0]?.path ?? '')).toBe(`/trainingDiary/calendar/${from}/${to}`);
  expect(getState().riderFeed.diaryWeekView).toEqual({
    data: { events: [], analyses: [] },
    loading: false,
    error: false,
  });
});

it('forgets the chips of the topics when the profile changes', async () => {
  const { dispatch, getState } = createStore();
  serve(() => ({ body: { interests: [{ id: 1 }] } }));
  await dispatch(loadTopicsInterests());
  expect(getTopicsInterestsList(getState())).toHaveLength(1);
  dispatch({ type: 'UPDATE_PROFILE_SUCCESS', result: { data: {} } });
  expect(getTopicsInterestsList(getState())).toBeNull();
});
