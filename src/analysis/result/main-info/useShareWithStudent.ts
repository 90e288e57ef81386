import { useState } from 'react';
import { InfoDialog, promiseDialog } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useOneAtATime } from '@/components/hooks';
import { type AnalysisResults, isOutOfReach, postShareAnalysisAccess } from '@/core/api';
import { t } from '@/core/i18n';
import { logError } from '@/core/log';
import { updateAnalysisResults } from '@/state/analysis';
import { useAppDispatch } from '@/state/hooks';
import { announceChange } from '../announceChange';
import { useChangesInTurn } from '../useChangesInTurn';
import { ShareWithStudentOverlay } from './ShareWithStudentOverlay';

const TAG = 'AnalysisMainInfo';

export const useShareWithStudent = ({ id, sharedWithUser }: AnalysisResults) => {
  const dispatch = useAppDispatch();
  const oneAtATime = useOneAtATime(TAG);
  const { saveOrTell } = useAnotherTry('command');
  const [isSharing, setSharing] = useState(false);
  const inTurn = useChangesInTurn();

  const shareWithStudent = async () => {
    const answer = await oneAtATime(() => promiseDialog(ShareWithStudentOverlay, { sharedWithUser }));
    if (answer?.type !== ShareWithStudentOverlay.ResultType.SELECT || answer.user.id === sharedWithUser?.id) return;
    const { user } = answer;
    const send = () => {
      setSharing(true);
      return inTurn(() => postShareAnalysisAccess(id, user.id)).finally(() => setSharing(false));
    };
    const isShared = await saveOrTell(send, (e) => {
      logError(TAG, 'Unexpected error when sharing access', { e, analysisId: id, userId: user.id });
      if (isOutOfReach(e)) announceChange(id);
    });
    if (!isShared) return;
    dispatch(updateAnalysisResults({ id, sharedWithUser: user, horse: null }));
    announceChange(id);
    await promiseDialog(InfoDialog, {
      title: t('Marnfeld.SHARE_ACCESS.SEND_RESULT.SUCCESS.TITLE'),
      message: t('Marnfeld.SHARE_ACCESS.SEND_RESULT.SUCCESS.MESSAGE', { userName: user.name }),
    });
  };

  return { isSharing, shareWithStudent };
};
