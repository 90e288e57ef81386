import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { startTestServer } from '@/core/api/testServer';
import { appState } from '@/platform/app-state';
import { createStore } from '@/state/store';
import { AnalysesListDataSource } from '../AnalysesListDataSource';
import { useAnalysisResults } from './useAnalysisResults';

const RESULTS = 'GET /trask-tools/analysis/rider/a';

const open = () => {
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  return renderHook(() => useAnalysisResults('a'), { wrapper });
};

it.each([
  [404, true],
  [403, true],
  [500, false],
])('after a refusal with %i takes the analysis off the lists: %s', async (status, isGone) => {
  startTestServer().answer(RESULTS, {}, status);
  const onChange = jest.fn();
  const stopListening = AnalysesListDataSource.addInvalidatedListener(onChange);
  const { result, unmount } = open();
  await waitFor(() => expect(result.current).toMatchObject({ hasError: true, isGone }));
  expect(onChange.mock.calls).toEqual(isGone ? [[{ invalidateIds: ['a'] }]] : []);
  unmount();
  stopListening();
});

it('tells on the return to the app what another phone has changed, and that it has deleted the analysis', async () => {
  let hear: Parameters<typeof appState.listen>[0] | undefined;
  jest.spyOn(appState, 'listen').mockImplementation((listener) => {
    hear = listener;
    return () => undefined;
  });
  const comeBack = () =>
    act(async () => {
      hear?.('background');
      hear?.('active');
    });
  const server = startTestServer();
  server.answer(RESULTS, { analysisResults: { id: 'a', name: 'Trot' } });
  const { result } = open();
  await waitFor(() => expect(result.current.data?.name).toBe('Trot'));

  server.answer(RESULTS, { analysisResults: { id: 'a', name: 'Evening ride' } });
  await comeBack();
  await waitFor(() => expect(result.current.data?.name).toBe('Evening ride'));

  server.answer(RESULTS, {}, 500);
  await comeBack();
  expect(result.current).toMatchObject({ hasError: false, data: { name: 'Evening ride' } });
  server.answer(RESULTS, {}, 404);
  await comeBack();
  await waitFor(() => expect(result.current.isGone).toBe(true));
});
