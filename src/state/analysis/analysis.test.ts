import { settle, startTestServer } from '@/core/api/testServer';
import { createStore } from '../store';
import {
  getRiderAnalysisResults,
  loadAnalysisResults,
  refreshAnalysisResults,
  resetAnalysisResults,
  updateAnalysisResults,
} from '.';

const pathOf = (id: string) => `GET /trask-tools/analysis/rider/${id}`;
const answerOf = (id: string, name = id) => ({ analysisResults: { id, name } });

it('holds the open analysis alone, whatever still arrives for another one', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const answerA = server.hold(pathOf('a'));
  dispatch(loadAnalysisResults('a'));
  dispatch(resetAnalysisResults('a'));
  server.answer(pathOf('b'), answerOf('b'));
  await dispatch(loadAnalysisResults('b'));
  answerA(answerOf('a'));
  await settle();
  dispatch(updateAnalysisResults({ id: 'a', name: 'Former name of a' }));
  expect(getRiderAnalysisResults(getState(), 'a')).toEqual({ data: null, isLoading: false, hasError: false });
  expect(getRiderAnalysisResults(getState(), 'b')).toMatchObject({ data: { id: 'b', name: 'b' }, isLoading: false });

  dispatch(updateAnalysisResults({ id: 'b', name: 'Morning ride', horse: null }));
  expect(getRiderAnalysisResults(getState(), 'b').data).toEqual({ id: 'b', name: 'Morning ride', horse: null });
});

it('refreshes without a loading state and keeps what it shows when the refresh fails', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  server.answer(pathOf('a'), answerOf('a'));
  await dispatch(loadAnalysisResults('a'));
  server.answer(pathOf('a'), answerOf('a', 'renamed'));
  const refresh = dispatch(refreshAnalysisResults('a'));
  expect(getRiderAnalysisResults(getState(), 'a')).toMatchObject({ data: { name: 'a' }, isLoading: false });
  await refresh;
  server.answer(pathOf('a'), {}, 500);
  await expect(dispatch(refreshAnalysisResults('a'))).rejects.toThrow();
  expect(getRiderAnalysisResults(getState(), 'a')).toMatchObject({ data: { name: 'renamed' }, hasError: false });
});

it('keeps a newer answer when an older one comes after it', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const answerLoad = server.hold(pathOf('a'));
  dispatch(loadAnalysisResults('a'));
  await settle();
  server.answer(pathOf('a'), answerOf('a', 'newer'));
  await dispatch(refreshAnalysisResults('a'));
  answerLoad(answerOf('a', 'older'));
  await settle();
  expect(getRiderAnalysisResults(getState(), 'a')).toMatchObject({ data: { name: 'newer' }, isLoading: false });
});
