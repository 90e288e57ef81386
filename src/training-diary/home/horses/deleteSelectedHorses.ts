import { ConfirmDeleteWithOrangeButtonModal, ErrorDialog, promiseDialog } from '@/components/dialogs';
import { deleteHorses, type Horse, isOutOfReach } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { oneAtATime } from '@/core/events';
import { t } from '@/core/i18n';
import { errorMessage, logError, logUnhandled } from '@/core/log';
import { getStore } from '@/state/getStore';
import { getMyHorses, getSelectedHorsesIds, showHorsesAgain, showOnlyHorses } from '@/state/training-diary';
import { announceHorseChange } from '../../announceHorseChange';
import { refreshHorses, reloadHorses } from './useHorsesList';

const TAG = 'ManageHorses';

const getDeletePopupTitle = ({ length: horseCount }: Horse[]) =>
  t(horseCount === 1 ? 'TrainingDiary.DELETE_HORSE_POPUP_TITLE' : 'TrainingDiary.DELETE_HORSES_POPUP_TITLE', {
    horseCount,
  });

const getDeletePopupMessage = (horses: Horse[]) => {
  const sharedCount = horses.filter(({ sharedWith }) => sharedWith).length;
  if (horses.length === 1) {
    return t(
      sharedCount ? 'TrainingDiary.DELETE_SHARED_HORSE_POPUP_MESSAGE' : 'TrainingDiary.DELETE_HORSE_POPUP_MESSAGE',
    );
  }
  return sharedCount
    ? t('TrainingDiary.DELETE_SHARED_HORSES_POPUP_MESSAGE', { horseCount: sharedCount })
    : t('TrainingDiary.DELETE_HORSES_POPUP_MESSAGE', { horseCount: horses.length });
};

const askToDelete = oneAtATime((horses: Horse[]) =>
  promiseDialog(ConfirmDeleteWithOrangeButtonModal, {
    title: getDeletePopupTitle(horses),
    message: getDeletePopupMessage(horses),
  }),
);

/** The horses first: as long as one that is gone is selected, the diary's own load is refused. */
const showDeletion = () => {
  refreshHorses()
    .then(() => announceHorseChange(getStore().dispatch))
    .catch(logUnhandled(TAG));
};

/**
 * Before the server has answered: whoever still saw the horses would delete again, and by then another one may be
 * selected. Gives what brings them back.
 */
const hide = (horses: Horse[]) => {
  const { dispatch, getState } = getStore();
  const before = getMyHorses(getState()) ?? [];
  const selected = getSelectedHorsesIds(getState());
  const others = before.filter(({ id }) => horses.every((horse) => horse.id !== id));
  dispatch(showOnlyHorses(others));
  return () => {
    if (getMyHorses(getState()) === others) dispatch(showHorsesAgain(before, selected));
    // Another deletion has hidden more of them meanwhile, or a load has brought the truth.
    else reloadHorses();
  };
};

export const deleteSelectedHorses = async (horses: Horse[]) => {
  const isSamePerson = TokenStore.rememberSignIn();
  const answer = await askToDelete(horses);
  if (answer !== ConfirmDeleteWithOrangeButtonModal.Result.CONFIRM || !isSamePerson()) return;
  const bringBack = hide(horses);
  try {
    await deleteHorses(horses.map(({ id }) => id));
    if (isSamePerson()) showDeletion();
  } catch (error) {
    const stack = error instanceof Error ? error.stack : undefined;
    logError(TAG, 'Error when deleting horses', { message: errorMessage(error), stack });
    if (!isSamePerson()) return;
    bringBack();
    // One that is gone already keeps the server from deleting the others, at every further try as well.
    if (isOutOfReach(error)) showDeletion();
    await promiseDialog(ErrorDialog);
  }
};
