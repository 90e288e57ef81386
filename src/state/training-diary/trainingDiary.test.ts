import type { Horse, HorseEventSummary } from '@/core/api';
import { settle, startTestServer } from '@/core/api/testServer';
import { createStore } from '../store';
import {
  createChecklist,
  deleteChecklist,
  deleteHorseEvent,
  getChecklists,
  getHorseDailyFeeds,
  getHorseEventData,
  getHorseEventsAndAnalyses,
  getMyHorses,
  getMyOwnedHorses,
  getSelectedHorsesIds,
  loadChecklists,
  loadHorseDailyFeeds,
  loadHorseEvent,
  loadHorseEventsSuccess,
  loadMyHorses,
  patchLoadedHorseEventData,
  resetHorseDailyFeeds,
  setSelectedHorses,
  showOnlyHorses,
  updateChecklist,
} from '.';

const HORSES = 'GET /trainingDiary/horses/my';
const A = { id: 'a' };
const B = { id: 'b' };
const C = { id: 'c' };
const favourite = { isFavourite: true };

it.each([
  ['the favourite alone at first', null, [A, { ...B, ...favourite }], ['b']],
  ['the first horse without a favourite', null, [A, B], ['a']],
  ['a selection whose horses all remain', ['b', 'a'], [A, B, { ...C, ...favourite }], ['b', 'a']],
  ['the first horse once a selected one is gone', ['a', 'b'], [A, C], ['a']],
  ['the favourite once a selected horse is gone', ['a', 'b'], [A, { ...C, ...favourite }], ['c']],
  ['the first horse in place of an empty selection', [], [A, B], ['a']],
  ['nothing without horses', ['a'], [], []],
  ['nothing without a list', ['a'], null, []],
])('selects %s', async (_, selected, horses, expected) => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  if (selected) dispatch(setSelectedHorses(selected));
  server.answer(HORSES, horses);
  await dispatch(loadMyHorses());
  expect(getSelectedHorsesIds(getState())).toEqual(expected);
});

it('keeps horses and selection as the very same objects through a load that fails or brings nothing new', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  server.answer(HORSES, [A, B]);
  await dispatch(loadMyHorses());
  const before = getState();
  await dispatch(loadMyHorses());
  expect(getMyHorses(getState())).toBe(getMyHorses(before));
  server.answer(HORSES, {}, 500);
  await expect(dispatch(loadMyHorses())).rejects.toThrow();
  expect(getState().trainingDiary.horses).toMatchObject({ loading: false, error: true });
  expect(getMyHorses(getState())).toBe(getMyHorses(before));
  expect(getSelectedHorsesIds(getState())).toBe(getSelectedHorsesIds(before));
  expect(getMyOwnedHorses(getState())).toBe(getMyOwnedHorses(before));
});

it('neither loses a new horse nor brings a deleted one back when an older list comes late', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const answerLate = server.hold(HORSES);
  dispatch(loadMyHorses());
  await settle();
  server.answer(HORSES, [A, B]);
  await dispatch(loadMyHorses());
  answerLate([A]);
  await settle();
  expect(getMyHorses(getState())).toEqual([A, B]);

  const answerAgain = server.hold(HORSES);
  dispatch(loadMyHorses());
  dispatch(showOnlyHorses([B as Horse]));
  answerAgain([A, B]);
  await settle();
  expect(getState().trainingDiary.horses).toEqual({ data: [B], loading: false, error: false });
});

it("never shows one horse's feeds as another's", async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const answerA = server.hold('GET /trainingDiary/dailyFeeds/v2/a');
  const answerB = server.hold('GET /trainingDiary/dailyFeeds/v2/b');
  dispatch(loadHorseDailyFeeds('a'));
  dispatch(loadHorseDailyFeeds('b'));
  answerB({ horseDailyFeeds: [{ horseId: 'b' }] });
  await settle();
  answerA({ horseDailyFeeds: [{ horseId: 'a' }] });
  await settle();
  expect(getHorseDailyFeeds(getState())).toEqual({ data: [{ horseId: 'b' }], loading: false, error: false });

  const answerAgain = server.hold('GET /trainingDiary/dailyFeeds/v2/b');
  dispatch(loadHorseDailyFeeds('b'));
  dispatch(resetHorseDailyFeeds());
  answerAgain({ horseDailyFeeds: [{ horseId: 'b' }] });
  await settle();
  expect(getHorseDailyFeeds(getState())).toEqual({ data: null, loading: false, error: false });
});

it('takes in fields of the open event only', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  dispatch(patchLoadedHorseEventData({ id: 'e1', analyses: [] }));
  expect(getHorseEventData(getState())).toBeNull();

  server.answer('GET /trainingDiary/event/v2/e2', { id: 'e2', comment: 'Calm' });
  await dispatch(loadHorseEvent('e2'));
  dispatch(patchLoadedHorseEventData({ id: 'e1', comment: 'Wild' }));
  dispatch(patchLoadedHorseEventData({ id: 'e2', analyses: [] }));
  expect(getHorseEventData(getState())).toEqual({ id: 'e2', comment: 'Calm', analyses: [] });
});

it('takes a deleted event out of the calendar at once', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const events = ['a', 'b'].map((id) => ({ id }) as HorseEventSummary);
  dispatch(loadHorseEventsSuccess({ data: { events, analyses: [] }, loadedPeriod: null, horsesIds: null }));
  await expect(dispatch(deleteHorseEvent('a'))).rejects.toThrow();
  expect(getHorseEventsAndAnalyses(getState())?.events).toEqual(events);
  server.answer('DELETE /trainingDiary/event/a', {});
  await dispatch(deleteHorseEvent('a'));
  expect(getHorseEventsAndAnalyses(getState())?.events).toEqual([B]);
});

it('changes the checklists with the server, and gives them up when it refuses', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const list = { id: 'l1', name: 'Show', items: [], isEditable: true };
  server.answer('GET /trainingDiary/event/packingList/all', { checklists: [list], authors: [{ id: 'u1' }] });
  await dispatch(loadChecklists());
  expect(getChecklists(getState()).authors).toEqual({ u1: { id: 'u1' } });

  server.answer('POST /trainingDiary/event/packingList', { id: 'l2', name: 'Trail' });
  server.answer('PATCH /trainingDiary/event/packingList/v2/l1', { name: 'Big show', items: [{ id: 'i' }] });
  await dispatch(createChecklist({ name: 'Trail', items: [] }));
  const changes = { name: 'Big show', updatedItems: [], addedItems: [], deletedItemsIds: [] };
  await dispatch(updateChecklist('l1', changes));
  expect(getChecklists(getState()).lists).toEqual([
    { id: 'l2', name: 'Trail' },
    { ...list, name: 'Big show', items: [{ id: 'i' }] },
  ]);

  const deletion = dispatch(deleteChecklist('l2'));
  expect(getChecklists(getState()).lists).toHaveLength(1);
  await expect(deletion).rejects.toThrow();
  expect(getChecklists(getState())).toEqual({ lists: null, authors: null, loading: false, error: true });
});
