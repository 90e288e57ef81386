import { serve, settle } from '@/core/api/testServer';
import { TokenStore } from '@/core/api/tokens';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import {
  getHorseEventsAndAnalyses,
  getHorseEventsError,
  getHorseEventsLoadedPeriod,
  getSelectedHorsesIds,
  setSelectedHorses,
} from '@/state/training-diary';
import { testHorse } from '../testHorse';
import { loadEventsForMonth, loadEventsForMonthForce, loadEventsQuietly, loadEventsRefresh } from './calendarLoads';
import { loadablePeriodOf } from './periods';

/** Each call waits for `answer`, and brings one event that is named after the horses and days asked for. */
const openCalendar = () => {
  const store = createStore();
  saveStore(store);
  const calls: string[] = [];
  const waiting: ((status: number) => void)[] = [];
  serve(async ({ path, query }) => {
    if (!path.startsWith('/trainingDiary/calendar/')) return { body: [testHorse('Bella')] };
    const id = `${query.getAll('h')} ${path.split('/').slice(3).join(' ')}`;
    calls.push(id);
    const status = await new Promise<number>((resolve) => waiting.push(resolve));
    return { status, body: { events: [{ id }], analyses: [] } };
  });
  const select = (...ids: string[]) => store.dispatch(setSelectedHorses(ids));
  select('saga');
  return {
    calls,
    select,
    answer: async (status = 200) => {
      await settle();
      waiting.shift()?.(status);
      await settle();
    },
    shown: () => getHorseEventsAndAnalyses(store.getState())?.events.map(({ id }) => id),
    hasFailed: () => getHorseEventsError(store.getState()),
    selected: () => getSelectedHorsesIds(store.getState()),
    period: () => Object.values(getHorseEventsLoadedPeriod(store.getState()) ?? {}).sort(),
  };
};

const openInMarch = async () => {
  const calendar = openCalendar();
  loadEventsForMonthForce('2024-03-10');
  await calendar.answer();
  return calendar;
};

it.each([
  ['2024-03-10', '2024-01-29', '2024-05-05'],
  ['2024-05-15', '2024-04-01', '2024-06-30'],
  ['2023-12-15', '2023-10-30', '2024-02-04'],
  ['2024-03-31', '2024-01-29', '2024-05-05'],
  ['2024-04-01T00:30:00+02:00', '2024-01-29', '2024-05-05'],
])('loads the whole weeks of three months around %s', (date, fromInclusive, toInclusive) => {
  expect(loadablePeriodOf(date)).toEqual({ fromInclusive, toInclusive });
});

it('fetches only the days that are missing, leaves no hole, and refreshes them all in one call', async () => {
  const { answer, calls, shown, period } = await openInMarch();
  for (const date of ['2024-04-20', '2023-12-15', '2024-03-10']) {
    loadEventsForMonth(date);
    await answer();
  }
  expect(calls).toEqual(['saga 2024-01-29 2024-05-05', 'saga 2024-05-06 2024-06-02', 'saga 2023-10-30 2024-01-28']);
  expect(shown()).toEqual(calls);
  expect(period()).toEqual(['2023-10-30', '2024-06-02']);

  loadEventsRefresh();
  await answer();
  expect(shown()).toEqual(['saga 2023-10-30 2024-06-02']);
});

it('runs only the newest of the loads that waited', async () => {
  const { answer, calls } = openCalendar();
  loadEventsRefresh();
  loadEventsForMonthForce('2024-03-10');
  for (const date of ['2024-04-01', '2024-05-01', '2024-06-01']) loadEventsForMonth(date);
  await settle();
  expect(calls).toHaveLength(1);
  await answer();
  await answer();
  expect(calls).toEqual(['saga 2024-01-29 2024-05-05', 'saga 2024-05-06 2024-08-04']);
});

it("shows the new horse alone when a turn of the page has displaced that horse's load", async () => {
  const { answer, select, shown } = await openInMarch();
  loadEventsForMonth('2024-04-20');
  select('bella');
  loadEventsForMonthForce('2024-04-20');
  loadEventsForMonth('2024-03-10');
  await answer();
  await answer();
  expect(shown()).toEqual(['bella 2024-01-29 2024-05-05']);
});

it("keeps what it has after a failure, and never adds a horse's events to those of the one before", async () => {
  const { answer, select, shown, period } = await openInMarch();
  select('bella');
  loadEventsForMonthForce('2024-03-10');
  await answer(500);
  expect(shown()).toEqual(['saga 2024-01-29 2024-05-05']);
  expect(period()).toEqual(['2024-01-29', '2024-05-05']);

  loadEventsForMonth('2024-04-20');
  await answer();
  expect(shown()).toEqual(['bella 2024-02-26 2024-06-02']);
});

it('never adds them either when a quiet load has failed after that of the new horse', async () => {
  const { answer, select, shown, hasFailed } = await openInMarch();
  select('bella');
  loadEventsForMonthForce('2024-03-10');
  await settle();
  loadEventsQuietly('2024-03-10');
  await answer(500);
  await answer(500);
  expect(hasFailed()).toBe(true);
  loadEventsForMonth('2024-04-20');
  await answer();
  expect(shown()).toEqual(['bella 2024-02-26 2024-06-02']);
});

it.each([403, 404])(
  'chooses among the horses that are left when the selected one is refused with %d',
  async (status) => {
    const { answer, selected } = await openInMarch();
    loadEventsRefresh();
    await answer(status);
    expect(selected()).toEqual(['Bella']);
  },
);

it('says nothing of a quiet load that fails, unless it has displaced one that must be told of', async () => {
  const { answer, select, shown, hasFailed } = await openInMarch();
  loadEventsQuietly('2024-03-10');
  await answer(500);
  expect([hasFailed(), shown()]).toEqual([false, ['saga 2024-01-29 2024-05-05']]);

  loadEventsForMonth('2024-04-20');
  select('bella');
  loadEventsForMonthForce('2024-04-20');
  loadEventsQuietly('2024-04-20');
  await answer();
  await answer(500);
  expect(hasFailed()).toBe(true);
});

it('empties the calendar without a call when no horse is selected', async () => {
  const { calls, select, shown, period } = await openInMarch();
  select();
  loadEventsForMonthForce('2024-08-10');
  await settle();
  expect(shown()).toEqual([]);
  expect(period()).toEqual(['2024-01-29', '2024-05-05']);
  expect(calls).toHaveLength(1);
});

it('drops an answer that comes after the person has signed out', async () => {
  const { answer, shown } = openCalendar();
  loadEventsForMonthForce('2024-03-10');
  await settle();
  TokenStore.clearTokens();
  await answer();
  expect(shown()).toBeUndefined();
});
