import { useCallback, useEffect, useState } from 'react';
import { ErrorDialog, promiseDialog, SingleActionDialog } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useIsMounted } from '@/components/hooks/useIsMounted';
import { useObservableValue } from '@/components/hooks/useObservableValue';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { failureStatus, failureText, getTrainerById, putEditActivity, withSecondTry } from '@/core/api';
import { type DayKey, dateToYyyyMmDd, formatTimeMomentForBackend, getUtcDateTime } from '@/core/format';
import { t, translationOrFallback } from '@/core/i18n';
import { createLogger, errorMessage, logUnhandled } from '@/core/log';
import { invalidateActivities } from '@/state/activities';
import { useAppDispatch } from '@/state/hooks';
import type { TrainingToEdit } from '../routeParams';

const TAG = 'EditTraining';
const log = createLogger(TAG);

export type TrainingValues = {
  trainingDate: DayKey;
  trainingTime: { hour: number; minute: number };
  duration: number;
  message: string;
};

export const initialValuesOf = ({ date, duration }: TrainingToEdit): TrainingValues => {
  const start = new Date(date);
  return {
    trainingDate: dateToYyyyMmDd(new Date(Math.max(start.getTime(), Date.now()))),
    trainingTime: { hour: start.getHours(), minute: start.getMinutes() },
    duration,
    message: '',
  };
};

export const useTrainingDurations = (trainerId: string) => {
  const [durations, setDurations] = useState<number[]>();
  const [hasFailed, setFailed] = useState(false);
  const load = useCallback(() => {
    setFailed(false);
    getTrainerById(trainerId).then(
      ({ trainingDurations }) => setDurations(trainingDurations ?? []),
      (error: unknown) => {
        log.error('Unable to fetch trainer info', { message: errorMessage(error) });
        setFailed(true);
      },
    );
  }, [trainerId]);
  useEffect(load, [load]);
  return { durations, hasFailed, load };
};

const codeOf = (error: unknown) => (failureStatus(error) === 400 ? failureText(error) : undefined);

const logFailure = (error: unknown, values: object) => {
  const code = codeOf(error);
  if (code) log.info('Conflict when editing training', { code, values });
  else log.error('Unable to edit training info.', { values, message: errorMessage(error) });
};

const reasonOf = (error: unknown) => {
  const code = codeOf(error);
  return code && translationOrFallback(`Book.EDIT_ERROR.${code}`, 'General.UNEXPECTED_ERROR');
};

export const useTrainingEdit = ({ id, type }: TrainingToEdit) => {
  const dispatch = useAppDispatch();
  const { withAnotherTry, isFormOpen } = useAnotherTry();
  const close = useCloseScreen();
  const isMounted = useIsMounted();
  const alone = useOneAtATime(TAG);

  const confirmAndSave = async (values: TrainingValues) => {
    const answer = await promiseDialog(SingleActionDialog, {
      title: t('Book.EDIT_SESSION_CONFIRMATION_TITLE'),
      message: t('Book.EDIT_SESSION_CONFIRMATION_MESSAGE'),
    });
    if (answer !== SingleActionDialog.Result.OK || !isMounted()) return;
    const { trainingDate, trainingTime, duration, message } = values;
    try {
      const date = getUtcDateTime(trainingDate, formatTimeMomentForBackend(trainingTime));
      const move = () => putEditActivity(id, type, { date, duration, message });
      await withAnotherTry(() => withSecondTry(move), reasonOf);
    } catch (error) {
      logFailure(error, { id, type, ...values });
      if (isFormOpen()) promiseDialog(ErrorDialog, { message: reasonOf(error) }).catch(logUnhandled(TAG));
      return;
    }
    dispatch(invalidateActivities());
    if (isMounted()) close();
  };

  return {
    isSubmitting: useObservableValue(alone.isBusy),
    handleSubmit: (values: TrainingValues) => alone(() => confirmAndSave(values)),
  };
};
