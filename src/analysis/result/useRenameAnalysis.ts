import { useRef } from 'react';
import { promiseDialog } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useOneAtATime } from '@/components/hooks';
import { type AnalysisResults, isOutOfReach, patchRiderAnalysis } from '@/core/api';
import { errorMessage, logError } from '@/core/log';
import { updateAnalysisResults } from '@/state/analysis';
import { useAppDispatch } from '@/state/hooks';
import { AnalysesListDataSource } from '../AnalysesListDataSource';
import { announceChange } from './announceChange';
import { EditAnalysisModal } from './EditAnalysisModal';
import { useChangesInTurn } from './useChangesInTurn';

const TAG = 'AnalysisResult';

type NameAndDate = Pick<AnalysisResults, 'name' | 'date'>;

/** Only what was changed here: the rest may have been changed on another phone since the result was loaded. */
const changesBetween = (from: NameAndDate, to: NameAndDate): Partial<NameAndDate> => ({
  ...(to.name !== from.name && { name: to.name }),
  ...(to.date !== from.date && { date: to.date }),
});

export const useRenameAnalysis = ({ id, name, date }: AnalysisResults) => {
  const dispatch = useAppDispatch();
  const oneAtATime = useOneAtATime(TAG);
  const { saveOrTell } = useAnotherTry();
  const inTurn = useChangesInTurn();
  const refused = useRef<{ id: string; changes: Partial<NameAndDate> }>(undefined);

  return async () => {
    const stored = { name, date };
    const offered = refused.current?.id === id ? { ...stored, ...refused.current.changes } : stored;
    refused.current = undefined;
    const answer = await oneAtATime(() => promiseDialog(EditAnalysisModal, offered));
    if (answer?.type !== EditAnalysisModal.ResultType.SAVE) return;
    const changes = changesBetween(stored, answer.data);
    if (Object.keys(changes).length === 0) return;
    dispatch(updateAnalysisResults({ id, ...changes }));
    const save = () => inTurn(() => patchRiderAnalysis(id, changes));
    const isSaved = await saveOrTell(save, (e) => {
      refused.current = { id, changes };
      dispatch(updateAnalysisResults({ id, ...changesBetween(answer.data, stored) }));
      logError(TAG, 'Unable to rename analysis', { message: errorMessage(e) });
      if (isOutOfReach(e)) announceChange(id);
    });
    if (isSaved) AnalysesListDataSource.invalidate({ invalidateIds: [id] });
  };
};
