import { settle, startTestServer } from '@/core/api/testServer';
import { loadStudentById } from '../activities/trainerActivity';
import { createStore } from '../store';
import {
  getStudentPartStatus,
  getStudents,
  loadAnalyticsIncome,
  loadNextTraining,
  loadStudentRevenue,
  loadTotalWeekly,
  loadTrainerStudents,
  resetSearchUsers,
  searchUsers,
} from '.';

const crm = (store: ReturnType<typeof createStore>) => store.getState().premiumTrainerCrm;

it('takes 404 for a calendar without sessions, and ends loading after any other failure', async () => {
  const server = startTestServer();
  const store = createStore();
  server.answer('GET /activities/trainer/nearest/', {}, 404);
  await store.dispatch(loadNextTraining());
  expect(crm(store)).toMatchObject({ loading: false, nextTraining: { loading: false, data: [] }, error: null });

  server.answer('GET /activities/trainer/nearest/', {}, 500);
  await expect(store.dispatch(loadNextTraining())).rejects.toThrow();
  expect(crm(store)).toMatchObject({
    loading: false,
    nextTraining: { loading: false, data: undefined },
    error: { response: { status: 500 } },
  });
});

it('shows the income of the period that was chosen last, and the former one until it arrives', async () => {
  const server = startTestServer();
  const store = createStore();
  server.answer('GET /statistics/income/month', { average: { SEK: 30 } });
  await store.dispatch(loadAnalyticsIncome('month'));
  const answerWeek = server.hold('GET /statistics/income/week');
  const answerYear = server.hold('GET /statistics/income/year');
  store.dispatch(loadAnalyticsIncome('week'));
  store.dispatch(loadAnalyticsIncome('year'));
  expect(crm(store).analyticsincome).toEqual({ data: { average: { SEK: 30 } }, sessionsLoading: true });

  answerYear({ average: { SEK: 365 } });
  await settle();
  answerWeek({ average: { SEK: 7 } });
  await settle();
  expect(crm(store).analyticsincome).toEqual({ data: { average: { SEK: 365 } }, sessionsLoading: false });
});

it('fills the weekly total and keeps the students when a reload fails', async () => {
  const server = startTestServer();
  const store = createStore();
  server.answer('GET /statistics/activities/weekly/2024-03-04/2024-03-10?trainingType=', { booked: 90 });
  server.answer('GET /users/me/students-with-next-session/', [{ id: 's1' }]);
  await store.dispatch(loadTotalWeekly('2024-03-04', '2024-03-10', ''));
  await store.dispatch(loadTrainerStudents());
  server.answer('GET /users/me/students-with-next-session/', {}, 500);
  await expect(store.dispatch(loadTrainerStudents())).rejects.toThrow();
  expect(crm(store)).toMatchObject({
    totalAnalyticsSessions: { data: { booked: 90 }, isLoading: false },
    data: [{ id: 's1' }],
    error: null,
  });
});

it('brings the list up to date with a student who was loaded alone', async () => {
  const server = startTestServer();
  const store = createStore();
  server.answer('GET /users/me/students-with-next-session/', [{ id: 's1', phone: '1', city: 'Lund' }, { id: 's2' }]);
  server.answer('GET /users/me/students/s1', { phone: '2' });
  await store.dispatch(loadTrainerStudents());
  await store.dispatch(loadStudentById('s1'));
  expect(getStudents(store.getState())).toEqual([{ id: 's1', phone: '2', city: 'Lund' }, { id: 's2' }]);
});

it("gives a student's income to no card that shows another period", async () => {
  const server = startTestServer();
  const store = createStore();
  server.answer('GET /statistics/income/year/training-summary?riderId=s1', { total: { SEK: 365 } });
  await store.dispatch(loadStudentRevenue('year', 's1'));
  const statusOf = (period: 'year' | 'week') =>
    getStudentPartStatus(store.getState(), 'studentRevenue', { riderId: 's1', period });
  expect([statusOf('year'), statusOf('week')]).toEqual(['ready', 'foreign']);
});

it('finds nobody for a search text that was cleared', async () => {
  const server = startTestServer();
  const store = createStore();
  const request = 'GET /users/search-riders?searchField=Name&searchTerm=Anna';
  server.answer(request, [{ id: 'u1' }]);
  await store.dispatch(searchUsers('Name', 'Anna'));
  expect(crm(store).searchUsers).toEqual({ data: [{ id: 'u1' }], loading: false });

  const answerLate = server.hold(request);
  store.dispatch(searchUsers('Name', 'Anna'));
  store.dispatch(resetSearchUsers());
  answerLate([{ id: 'u1' }]);
  await settle();
  expect(crm(store).searchUsers).toBeNull();
});
