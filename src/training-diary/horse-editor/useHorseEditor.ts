import { useFormik } from 'formik';
import { useRef, useState } from 'react';
import { ErrorDialog, promiseDialog, UnsavedChangesModal } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useIsMounted, useOneAtATime } from '@/components/hooks';
import { useSavedChanges } from '@/components/inputs';
import type { Horse } from '@/core/api';
import { t } from '@/core/i18n';
import { logError } from '@/core/log';
import type { RouteParams, ScreenProps } from '@/navigator/routeParams';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { useAppDispatch } from '@/state/hooks';
import { DeleteHorseModal } from './horseDialogs';
import { type HorseFormValues, mapHorseToValues, mapValuesToHorseAndNewPhoto, validationSchema } from './horseForm';
import { PhotoRefusal, removeHorse, saveHorse } from './horseWrites';

const TOO_LARGE = 413;

export type OpenedEditor = {
  navigation: ScreenProps<'EditHorse'>['navigation'];
  params: NonNullable<RouteParams['EditHorse']>;
  openedHorse: Horse | undefined;
  onCreated: (horseId: string) => void;
};

type Options = OpenedEditor & {
  /** A save was stopped by a message in the form. */
  onInvalid: () => void;
};

/** Gives nothing when the work failed, and has then told whoever still has the form open. */
const reportingFailure = async <Result>(
  work: () => Promise<Result>,
  log: (error: unknown) => void,
  isFormOpen: () => boolean,
) => {
  try {
    return await work();
  } catch (error) {
    log(error);
    const isTooLarge = error instanceof PhotoRefusal && error.status === TOO_LARGE;
    if (isFormOpen()) await promiseDialog(ErrorDialog, isTooLarge ? { message: t('General.PICTURE_IS_LARGE') } : {});
    return undefined;
  }
};

/** The form of one horse, and the ways in which it is saved, deleted and left. */
export const useHorseEditor = ({ navigation, params, openedHorse, onCreated, onInvalid }: Options) => {
  const dispatch = useAppDispatch();
  const horseId = params.horseId ?? undefined;
  const [horse, setHorse] = useState(openedHorse);
  const [initialValues] = useState(() => mapHorseToValues(openedHorse));
  // Three roads lead to a save and each has its own end, so the submit itself only shows what is wrong.
  const form = useFormik({ initialValues, validationSchema, validateOnBlur: false, onSubmit: async () => undefined });
  const oneAtATime = useOneAtATime('EditHorse');
  const { withAnotherTry, isFormOpen } = useAnotherTry();
  const deletion = useAnotherTry('command');
  const isMounted = useIsMounted();
  // A ref: the guard is asked in the same turn in which the save ends, before anything is drawn.
  const isLeaveAllowed = useRef(false);

  const logAs = (message: string) => (error: unknown) => logError('EditHorse', message, { horseId, error });

  const save = async (values: HorseFormValues, log = logAs('Error saving horse')) => {
    if (!validationSchema.isValidSync(values)) {
      onInvalid();
      await form.submitForm();
      return undefined;
    }
    let savedId = horseId;
    const keepId = (id: string) => {
      savedId = id;
      if (isMounted()) onCreated(id);
    };
    return reportingFailure(
      async () => {
        const saved = await withAnotherTry(() =>
          saveHorse(dispatch, { horseId: savedId, ...mapValuesToHorseAndNewPhoto(values), onCreated: keepId }),
        );
        setHorse(saved);
        form.resetForm({ values: mapHorseToValues(saved) });
        return saved;
      },
      log,
      isFormOpen,
    );
  };

  const allowingToLeave = async (work: () => Promise<void>) => {
    isLeaveAllowed.current = true;
    try {
      await work();
    } finally {
      isLeaveAllowed.current = false;
    }
  };

  const handleSaveHorsePressed = () =>
    oneAtATime(() =>
      allowingToLeave(async () => {
        const saved = await save(form.values);
        // Whoever has gone elsewhere during the save stays there.
        if (!saved || !isMounted() || !navigation.isFocused()) return;
        if (!params.dontPeformNavigationOnSave) NavigationShortcuts.diary.home();
        params.onExitSavingHorse?.(saved);
      }),
    );

  const handleDeleteHorse = () =>
    oneAtATime(async () => {
      if (!horse || (await promiseDialog(DeleteHorseModal)) !== 'DELETE') return;
      await allowingToLeave(() =>
        reportingFailure(
          async () => {
            await deletion.withAnotherTry(() => removeHorse(dispatch, horse.id));
            // The editor of a horse that is gone closes also behind another tab.
            if (isMounted()) navigation.popTo('TrainingDiaryHome');
          },
          logAs('Error deleting horse'),
          isFormOpen,
        ),
      );
    });

  const askToLeave = async () => {
    const answer = await promiseDialog(UnsavedChangesModal);
    if (answer === UnsavedChangesModal.Result.SAVE) return (await save(form.values)) !== undefined && isMounted();
    return answer === UnsavedChangesModal.Result.DONT_SAVE;
  };

  useSavedChanges({
    checkIfSafeToLeave: () => !form.dirty || isLeaveAllowed.current,
    checkIfUserWantsToLeave: async () => (await oneAtATime(askToLeave)) ?? false,
  });

  return { horse, form, save, oneAtATime, handleSaveHorsePressed, handleDeleteHorse };
};

export type HorseEditor = ReturnType<typeof useHorseEditor>;
