import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { AnalysesListDataSource } from '@/analysis/AnalysesListDataSource';
import { drawScreen } from '@/components/testWindow';
import type { Horse } from '@/core/api';
import { serve } from '@/core/api/testServer';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import { getMyHorses, getSelectedHorsesIds, loadMyHorses, setSelectedHorses } from '@/state/training-diary';
import { testHorse } from '../../testHorse';
import { deleteSelectedHorses } from './deleteSelectedHorses';

const [saga, bella, shared] = [testHorse('Saga'), testHorse('Bella'), testHorse('Max', { sharedWith: 'others' })];

const ask = async (horses: Horse[], status = 200) => {
  const store = createStore();
  saveStore(store);
  const asked = serve(() => ({ status, body: [] }));
  drawScreen(<div />, store);
  const { done } = await act(async () => ({ done: deleteSelectedHorses(horses) }));
  return {
    done,
    requests: () => asked.map(({ method, target }) => `${method} ${target}`),
  };
};

const ONE = 'The horse profile will be permanently deleted from your account';
const LINKED = ' and any accounts linked to it.';

it.each([
  [[saga], 'Delete horse?', `${ONE}.`],
  [[shared], 'Delete horse?', `${ONE}${LINKED}`],
  [[saga, bella], 'Delete 2 horses?', '2 horse profiles will be permanently deleted from your account.'],
  [
    [saga, bella, shared],
    'Delete 3 horses?',
    `1 horse profiles will be permanently deleted from your account${LINKED}`,
  ],
])('says whom it concerns, and deletes nothing when cancelled (%#)', async (horses, title, message) => {
  const { done, requests } = await ask(horses);
  await screen.findByText(title);
  screen.getByText(message);
  fireEvent.click(screen.getByText('Cancel'));
  await done;
  expect(requests()).toEqual([]);
});

it('deletes all in one call, and loads the horses and their analyses again', async () => {
  const reloadAnalyses = jest.fn();
  const stop = AnalysesListDataSource.addInvalidatedListener(reloadAnalyses);
  const { requests } = await ask([saga, shared]);
  fireEvent.click(await screen.findByText('DELETE'));
  await waitFor(() =>
    expect(requests()).toEqual([
      'DELETE /trainingDiary/horses/delete-multiple?h=Saga&h=Max',
      'GET /trainingDiary/horses/my',
    ]),
  );
  await waitFor(() => expect(reloadAnalyses).toHaveBeenCalledTimes(1));
  stop();
});

it.each([
  [500, 1],
  [404, 2],
])('says so when the server answers %d, and loads horses again that may be gone', async (status, calls) => {
  const { requests } = await ask([saga], status);
  fireEvent.click(await screen.findByText('DELETE'));
  await screen.findByText('An unexpected error occurred.');
  await waitFor(() => expect(requests()).toHaveLength(calls));
});

it.each([
  [200, ['Max', 'Bella'], ['Max']],
  [500, ['Max', 'Saga', 'Bella'], ['Saga']],
])(
  'hides the horses at once, so that nobody deletes again and hits another one (answer %d)',
  async (status, ...then) => {
    let answer = (_: { status: number; body: Horse[] }) => {};
    const gets = [[shared, saga, bella]];
    serve(({ method }) =>
      method === 'DELETE' ? new Promise((resolve) => (answer = resolve)) : { body: gets.shift() ?? [shared, bella] },
    );
    const store = createStore();
    saveStore(store);
    await store.dispatch(loadMyHorses());
    store.dispatch(setSelectedHorses(['Saga']));
    const shown = () => [getMyHorses(store.getState())?.map(({ id }) => id), getSelectedHorsesIds(store.getState())];
    drawScreen(<div />, store);
    act(() => void deleteSelectedHorses([saga]));
    fireEvent.click(await screen.findByText('DELETE'));
    await waitFor(() => expect(shown()).toEqual([['Max', 'Bella'], ['Max']]));
    await act(async () => answer({ status, body: [] }));
    expect(shown()).toEqual(then);
  },
);

it('brings back all horses when two deletions at once have failed', async () => {
  const refusals: (() => void)[] = [];
  serve(({ method }) =>
    method === 'DELETE'
      ? new Promise((resolve) => refusals.push(() => resolve({ status: 500 })))
      : { body: [shared, saga, bella] },
  );
  const store = createStore();
  saveStore(store);
  await store.dispatch(loadMyHorses());
  drawScreen(<div />, store);
  for (const horse of [saga, bella]) {
    act(() => void deleteSelectedHorses([horse]));
    fireEvent.click(await screen.findByText('DELETE'));
    await waitFor(() => expect(getMyHorses(store.getState())).not.toContain(horse));
  }
  await act(async () => {
    for (const refuse of refusals) refuse();
  });
  await waitFor(() => expect(getMyHorses(store.getState())).toHaveLength(3));
});
