import { act, renderHook, waitFor } from '@testing-library/react';
import type { HorseEventSummary } from '@/core/api';
import { serve, settle } from '@/core/api/testServer';
import type { Period } from '../periods';
import { activityRows } from './activityRows';
import { useHorseActivities } from './useHorseActivities';

const event = (id: string, day = 1): HorseEventSummary => ({
  id,
  horseId: 'saga',
  eventType: 'logged',
  start: new Date(2026, 2, day, 23, 30).toISOString(),
});

test("a day stands where it first occurs, with all its events in the server's order", () => {
  const [a, b, c] = [event('a', 2), event('b', 5), event('c', 2)];
  expect(activityRows([a, b, c])).toEqual(['Mar 02, 2026', a, c, 'Mar 05, 2026', b]);
});

/** With a first page that has another after it. */
const open = async () => {
  const waiting: ((answer: object) => void)[] = [];
  const asked = serve(({ path }) =>
    path.endsWith('eventsForCertainHorse') ? new Promise((resolve) => waiting.push(resolve)) : {},
  );
  const { result, rerender } = renderHook((period: Period) => useHorseActivities('saga', period), {
    initialProps: 'LAST_MONTH' as Period,
  });
  const answer = async (request: number, ids: string[], continuationToken?: string, status = 200) => {
    await waitFor(() => expect(waiting[request]).toBeDefined());
    await act(() => {
      waiting[request]?.({ status, body: { events: ids.map((id) => event(id)), continuationToken } });
      return settle();
    });
  };
  await answer(0, ['a'], 'second');
  const reachEnd = () => act(() => result.current.handleLoadMoreActivities());
  const ids = () => result.current.data.map(({ id }) => id);
  return { asked, result, choose: rerender, answer, reachEnd, ids };
};

test('each page is asked for once, and the last one ends the paging', async () => {
  const { asked, result, answer, reachEnd, ids } = await open();
  reachEnd();
  reachEnd();
  expect(result.current.loadingMore).toBe(true);
  await answer(1, ['b']);
  reachEnd();
  await act(settle);
  expect(ids()).toEqual(['a', 'b']);
  expect(asked.map(({ query }) => query.get('ct'))).toEqual([null, 'second']);
});

test('late answers of other periods change nothing', async () => {
  const { asked, result, choose, answer, reachEnd, ids } = await open();
  reachEnd();
  choose('COMING_WEEK');
  choose('TOTAL');
  await answer(3, ['all']);
  await answer(1, ['b']);
  await answer(2, [], undefined, 500);
  expect(ids()).toEqual(['all']);
  expect(result.current.error).toBeFalsy();
  expect([...(asked[3]?.query.keys() ?? [])]).toEqual(['timeZone', 'horseId']);
});

test('after a failed next page, trying again begins with the first', async () => {
  const { result, answer, reachEnd, ids } = await open();
  reachEnd();
  await answer(1, ['b'], 'third');
  reachEnd();
  await answer(2, [], undefined, 500);
  expect(result.current.error).toBe(true);
  act(() => result.current.loadHorseEvents());
  await answer(3, ['a'], 'second');
  expect(ids()).toEqual(['a']);
  expect(result.current.error).toBeFalsy();
});
