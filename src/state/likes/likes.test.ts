import { serve } from '@/core/api/testServer';
import { createStore } from '../store';
import { getLikesForUser, likeTrainer, loadLikesBatched, unlikeTrainer } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const ids = Array.from({ length: 10 }, (_, index) => `t${index}`);

it('asks once for the likes of all cards that show within half a second', async () => {
  const asked = serve(({ query }) => ({
    body: { likes: query.getAll('u').map((userId) => ({ userId, amount: 12, likedByMe: false })) },
  }));
  const { dispatch, getState } = createStore();
  for (const id of ids) {
    dispatch(loadLikesBatched([id]));
    await jest.advanceTimersByTimeAsync(49);
  }
  expect(asked).toEqual([]);
  await jest.advanceTimersByTimeAsync(10);
  dispatch(loadLikesBatched(['late']));
  await jest.advanceTimersByTimeAsync(499);
  expect(asked.map(({ query }) => query.getAll('u'))).toEqual([ids]);
  await jest.advanceTimersByTimeAsync(1);
  expect(asked[1]?.query.getAll('u')).toEqual(['late']);
  expect(getLikesForUser(getState(), 't9')).toEqual({ amount: 12, likedByMe: false });
});

it('counts a like at once, only once, and takes it back when the server refuses', async () => {
  serve(() => ({ status: 500 }));
  const { dispatch, getState } = createStore();
  dispatch({ type: 'ALL_TRAINERS_SUCCESS', result: [{ id: 't1', likes: { amount: 12, likedByMe: false } }] });
  const taps = [dispatch(likeTrainer('t1')), dispatch(likeTrainer('t1')), dispatch(likeTrainer('unknown'))];
  expect(getState().userLikes.data).toEqual({ t1: { amount: 13, likedByMe: true } });
  await Promise.allSettled(taps);
  expect(getState().userLikes.data).toEqual({ t1: { amount: 12, likedByMe: false } });
});

it.each([
  { taps: 'like, unlike, like', refused: 'like', liked: true },
  { taps: 'like, unlike', refused: 'like, unlike', liked: false },
  { taps: 'like, unlike', refused: 'unlike', liked: true },
  { taps: 'like, unlike, like', refused: 'like, unlike, like', liked: false },
])('shows after $taps what the server holds when it refuses $refused', async ({ taps, refused, liked }) => {
  const refusals = refused.split(', ');
  const asked = serve(({ path }) => {
    const isRefused = path.endsWith(`/${refusals[0]}`);
    if (isRefused) refusals.shift();
    return { status: isRefused ? 500 : 200 };
  });
  const { dispatch, getState } = createStore();
  dispatch({ type: 'ALL_TRAINERS_SUCCESS', result: [{ id: 't1', likes: { amount: 12, likedByMe: false } }] });
  const tap = (name: string) => dispatch(name === 'like' ? likeTrainer('t1') : unlikeTrainer('t1'));
  await Promise.allSettled(taps.split(', ').map(tap));
  expect(asked.map(({ path }) => path.replace(/.*\//, '')).join(', ')).toBe(taps);
  expect(getLikesForUser(getState(), 't1')).toEqual({ amount: liked ? 13 : 12, likedByMe: liked });
});
