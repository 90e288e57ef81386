import { renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { promiseDialog } from '@/components/dialogs';
import type { AnalysisResults } from '@/core/api';
import { serve, settle } from '@/core/api/testServer';
import { createStore } from '@/state/store';
import { useRenameAnalysis } from './useRenameAnalysis';

jest.mock('@/components/dialogs', () => ({ ...jest.requireActual('@/components/dialogs'), promiseDialog: jest.fn() }));

it('sends a new name only when the one before it has arrived, so that the last one stays', async () => {
  let answerFirst = (_: object) => {};
  const asked = serve(() => (asked.length > 1 ? {} : new Promise((resolve) => (answerFirst = resolve))));
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const analysis = { id: 'a', name: 'Trot', date: '2024-05-10' } as AnalysisResults;
  const { result } = renderHook(() => useRenameAnalysis(analysis), { wrapper });
  const rename = async (name: string) => {
    jest.mocked(promiseDialog).mockResolvedValueOnce({ type: 'SAVE', data: { name, date: analysis.date } });
    void result.current();
    await settle();
  };

  await rename('Evning ride');
  await rename('Evening ride');
  expect(asked.map(({ body }) => body)).toMatchObject([{ name: 'Evning ride' }]);
  answerFirst({});
  await waitFor(() => expect(asked.map(({ body }) => body)).toMatchObject([{}, { name: 'Evening ride' }]));
});
