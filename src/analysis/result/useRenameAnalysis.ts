import { useRef } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useOneAtATime } from '@/components/hooks';
import { type AnalysisResults, isOutOfReach, patchRiderAnalysis } from '@/core/api';
import { logError } from '@/core/log';
import { updateAnalysisResults } from '@/state/analysis';
import { useAppDispatch } from '@/state/hooks';
import { AnalysesListDataSource } from '../AnalysesListDataSource';
import { announceChange } from './announceChange';
import { EditAnalysisModal } from './EditAnalysisModal';
import { useChangesInTurn } from './useChangesInTurn';

const TAG = 'AnalysisResult';

export const useRenameAnalysis = ({ id, name, date }: AnalysisResults) => {
  const dispatch = useAppDispatch();
  const oneAtATime = useOneAtATime(TAG);
  const { withAnotherTry, isFormOpen } = useAnotherTry();
  const inTurn = useChangesInTurn();
  const refused = useRef<Pick<AnalysisResults, 'id' | 'name' | 'date'>>(undefined);

  return async () => {
    const offered = refused.current?.id === id ? refused.current : { name, date };
    refused.current = undefined;
    const answer = await oneAtATime(() => promiseDialog(EditAnalysisModal, offered));
    if (answer?.type !== EditAnalysisModal.ResultType.SAVE) return;
    dispatch(updateAnalysisResults({ id, ...answer.data }));
    try {
      await withAnotherTry(() => inTurn(() => patchRiderAnalysis(id, answer.data)));
      AnalysesListDataSource.invalidate({ invalidateIds: [id] });
    } catch (e) {
      refused.current = { id, ...answer.data };
      dispatch(updateAnalysisResults({ id, name, date }));
      logError(TAG, 'Unable to rename analysis', { message: e instanceof Error ? e.message : String(e) });
      if (isOutOfReach(e)) announceChange(id);
      if (isFormOpen()) await promiseDialog(ErrorDialog);
    }
  };
};
