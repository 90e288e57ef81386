import { act, renderHook, waitFor } from '@testing-library/react';
import { serve } from '@/core/api/testServer';
import { AnalysesListDataSource } from '../AnalysesListDataSource';
import { useProgressData } from './useProgressData';

it("loads a student's horse again when analyses change, and keeps the old answer through a failure", async () => {
  const statuses = [200, 500, 200];
  const asked = serve(() => ({ status: statuses.shift(), body: { performances: [], left: statuses.length } }));
  const { result, unmount } = renderHook(() => useProgressData({ trackingMode: 'horse', studentId: 'karin' }));
  await waitFor(() => expect(result.current.data?.horse).toMatchObject({ left: 2 }));

  act(() => AnalysesListDataSource.invalidate({ invalidateIds: ['one'] }));
  expect(result.current.refreshing).toBe(true);
  await waitFor(() => expect(result.current).toMatchObject({ hasError: true, refreshing: false }));

  act(() => result.current.loadData());
  expect(result.current).toMatchObject({ hasError: false, data: { horse: { left: 2 } } });
  await waitFor(() => expect(result.current.data?.horse).toMatchObject({ left: 0 }));
  unmount();

  expect(asked.map(({ target }) => target).filter((target) => target.includes('progress'))).toEqual(
    Array(3).fill('/trask-tools/analysis/horse/progress?sharedWith=karin'),
  );
});

it('fails for a mode that it does not know', async () => {
  const { result } = renderHook(() => useProgressData({ trackingMode: 'dog' }));
  await waitFor(() => expect(result.current.hasError).toBe(true));
});
