import { act, fireEvent, screen } from '@testing-library/react';
import { View } from 'react-native';
import { drawScreen } from '@/components/testWindow';
import { settle, startTestServer } from '@/core/api/testServer';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { appState } from '@/platform/app-state';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import { loadMyHorses } from '@/state/training-diary';
import { AnalyticsProgressDataSource } from '../../AnalyticsProgressDataSource';
import { MyProgressSource } from './MyProgressSource';
import { MyStudents } from './MyStudents';

const bo = { id: 'bo', name: 'Bo Berg', email: 'Stable@example.com' };
const rows = () => screen.queryAllByRole('button').map(({ textContent }) => textContent);

describe("a student's progress", () => {
  const horses = ['Bella', 'Molly'].map((name) => ({ id: name.toLowerCase(), name }));
  const PROGRESS_LIST = 'GET /trask-tools/analysis/horse/progress-list?studentId=bo';

  const open = () => {
    const server = startTestServer();
    server.answer('GET /trainingDiary/horses/owned/bo', horses);
    const draw = () => drawScreen(<MyProgressSource tabNavigationElement={<View />} forStudent={bo} />, createStore());
    return { server, draw };
  };

  it.each([
    [
      [null, 'molly', 'sold', 'bella'],
      ['Bella', 'Molly', 'Unassigned'],
    ],
    [['molly'], ['Molly']],
    [[null], ["Bo Berg's horse"]],
    [[], ["Bo Berg's horse"]],
  ])('offers for analyses of %j the rows %j', async (horsesIds, horseRows) => {
    const { server, draw } = open();
    server.answer(PROGRESS_LIST, { horsesIds });
    draw();
    await screen.findByText('Bo Berg');
    expect(rows()).toEqual(['Bo Berg', ...horseRows]);
  });

  it('follows on the return to the app what another phone has changed', async () => {
    const listen = jest.spyOn(appState, 'listen');
    const { server, draw } = open();
    server.answer(PROGRESS_LIST, { horsesIds: ['bella'] });
    draw();
    await screen.findByText('Bella');
    server.answer(PROGRESS_LIST, { horsesIds: ['molly'] });
    act(() => {
      for (const state of ['background', 'active'] as const) for (const [hear] of listen.mock.calls) hear(state);
    });
    await screen.findByText('Molly');
    expect(screen.queryByText('Bella')).toBeNull();
  });

  it("can be tried again after a failure, and opens the horse as this student's", async () => {
    const openProgress = jest.spyOn(NavigationShortcuts.marnfeld, 'analyticsProgress').mockImplementation();
    const { server, draw } = open();
    draw();
    await screen.findByText('An unexpected error occurred.');
    server.answer(PROGRESS_LIST, { horsesIds: ['bella'] });
    fireEvent.click(screen.getByRole('button'));
    fireEvent.click(await screen.findByText('Bella'));
    expect(openProgress).toHaveBeenCalledWith('horse', { studentId: 'bo', horseId: 'bella', horseInfo: horses[0] });
  });
});

it("shows one's own horse by the name that it has just been given", async () => {
  const server = startTestServer();
  const store = createStore();
  saveStore(store);
  server.answer('GET /trainingDiary/horses/my', [{ id: 'saga', name: 'Saga' }]);
  server.answer('GET /trask-tools/analysis/horse/progress-list', { horsesIds: ['saga'] });
  drawScreen(<MyProgressSource tabNavigationElement={<View />} />, store);
  await screen.findByText('Saga');
  server.answer('GET /trainingDiary/horses/my', [{ id: 'saga', name: 'Freja' }]);
  await act(() => store.dispatch(loadMyHorses()));
  expect(rows()).toEqual(['Me', 'Freja']);
});

it('finds students by name or address in any case, and keeps them when a later load fails', async () => {
  const STUDENTS = 'GET /trask-tools/analysis/share/analytics-students';
  const server = startTestServer();
  server.answer(STUDENTS, { students: [] });
  drawScreen(<MyStudents tabNavigationElement={<View />} />, createStore());
  await screen.findByText(/^Share analyses with your students/);

  server.answer(STUDENTS, { students: [bo, { id: 'cia', name: 'Cia Ek', email: null }] });
  act(() => AnalyticsProgressDataSource.invalidate());
  await screen.findByText('Cia Ek');
  server.answer(STUDENTS, {}, 500);
  act(() => AnalyticsProgressDataSource.invalidate());
  await act(settle);

  const search = (value: string) => {
    fireEvent.change(screen.getByPlaceholderText('Search rider by name or email'), { target: { value } });
    return screen.queryAllByText(/Bo Berg|Cia Ek|^No student found/).map(({ textContent }) => textContent?.slice(0, 2));
  };
  expect([search(' sTABLE@ '), search('EK'), search('nobody')]).toEqual([['Bo'], ['Ci'], ['No']]);
});
