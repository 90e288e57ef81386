import { useState } from 'react';
import { promiseDialog } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useOneAtATime } from '@/components/hooks';
import { type AnalysisResults, type Horse, isOutOfReach, patchRiderAnalysis } from '@/core/api';
import { logError, logUnhandled } from '@/core/log';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { updateAnalysisResults } from '@/state/analysis';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getUserId } from '@/state/profile';
import { loadMyHorses } from '@/state/training-diary';
import { HorseNavigation } from '@/training-diary/HorseNavigation';
import { announceChange } from '../announceChange';
import { useChangesInTurn } from '../useChangesInTurn';
import { SpecifyHorseOverlay } from './SpecifyHorseOverlay';

const TAG = 'AnalysisMainInfo';
const { ResultType } = SpecifyHorseOverlay;

export const useAssignHorse = ({ id, horse: assigned, sharedWithUser }: AnalysisResults) => {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getUserId);
  const oneAtATime = useOneAtATime(TAG);
  const { saveOrTell } = useAnotherTry('command');
  const [isAssigning, setAssigning] = useState(false);
  const inTurn = useChangesInTurn();

  const assign = async (horse: Horse) => {
    const analysisPatch = { horseId: horse.id };
    const save = () => {
      setAssigning(true);
      return inTurn(() => patchRiderAnalysis(id, analysisPatch)).finally(() => setAssigning(false));
    };
    const isAssigned = await saveOrTell(save, (e) => {
      logError(TAG, 'Unable to assign the horse', { e, analysisId: id, analysisPatch });
      if (!isOutOfReach(e)) return;
      // Horse or analysis may have been deleted on another phone.
      dispatch(loadMyHorses()).catch(logUnhandled(TAG));
      announceChange(id);
    });
    if (!isAssigned) return;
    dispatch(updateAnalysisResults({ id, horse }));
    announceChange(id);
  };

  const returnWithNewHorse = (horse: Horse) => {
    // The editor lies in the diary's tab, and must not stay open there.
    NavigationShortcuts.diary.home();
    NavigationShortcuts.marnfeld.analysisResult(id);
    return assign(horse);
  };

  const assignHorse = async () => {
    const horsesOwnerId = sharedWithUser?.id ?? userId;
    if (!horsesOwnerId) return;
    const answer = await oneAtATime(() =>
      promiseDialog(SpecifyHorseOverlay, { horsesOwnerId, assignedHorseId: assigned?.id }),
    );
    if (answer?.type === ResultType.SELECT && answer.horse.id !== assigned?.id) await assign(answer.horse);
    if (answer?.type === ResultType.CREATE_HORSE) {
      HorseNavigation.goToCreateHorseScreen({ onAddHorse: returnWithNewHorse, dontPeformNavigationOnSave: true });
    }
  };

  return { isAssigning, assignHorse };
};
