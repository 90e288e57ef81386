import { useFormik } from 'formik';
import { useCallback, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import {
  ConfirmDeleteWithOrangeButtonModal,
  ErrorDialog,
  promiseDialog,
  UnsavedChangesModal,
  useUnsavedChanges,
} from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { type TrackEvent, useCloseScreen, useOneAtATime } from '@/components/hooks';
import { ignoreGone, patchEditHorseDailyFeed, postCreateHorseDailyFeed, removeHorseDailyFeed } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n';
import { describeFailure, logError, logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppDispatch } from '@/state/hooks';
import { loadHorseDailyFeeds } from '@/state/training-diary';
import {
  changeLine,
  type LineField,
  type LineGroup,
  mapFeedToValues,
  mapValuesToFeed,
  validationSchema,
} from './feedForm';

const TAG = 'HorseDailyFeed';

/** The form of one meal, and the ways in which it is saved, deleted and left. */
export const useDailyFeedEditor = ({ navigation, route }: ScreenProps<'HorseDailyFeed'>, track: TrackEvent) => {
  const { dailyFeed, allowedToEditHorse, onHorseDailyFeedDeleted } = route.params;
  const { id, horseId } = dailyFeed;
  const dispatch = useAppDispatch();
  const [initialValues] = useState(() => mapFeedToValues(dailyFeed, allowedToEditHorse));
  const form = useFormik({ initialValues, validationSchema, validateOnBlur: false, onSubmit: async () => undefined });
  const oneAtATime = useOneAtATime(TAG);
  const { withAnotherTry, isFormOpen } = useAnotherTry();
  const deletion = useAnotherTry('command');
  const closeScreen = useCloseScreen();
  const [isSaving, setSaving] = useState(false);
  const scrollView = useRef<ScrollView>(null);
  // A ref: the guard is asked in the same turn in which the request ends, before anything is drawn.
  const isWriting = useRef(false);

  /** The screen closes after a success alone. */
  const write = async (request: () => Promise<unknown>, refreshList: () => void, tag: string, failure: string) => {
    const isSamePerson = TokenStore.rememberSignIn();
    const editorKey = navigation.getState().routes.at(-2)?.key;
    isWriting.current = true;
    setSaving(true);
    try {
      await request();
    } catch (error) {
      logError(tag, failure, describeFailure(error));
      isWriting.current = false;
      setSaving(false);
      if (isFormOpen()) await promiseDialog(ErrorDialog);
      return;
    }
    if (!isSamePerson()) return;
    // The person may have gone on meanwhile, even to the list of another horse.
    if (navigation.getState().routes.some(({ key }) => key === editorKey)) refreshList();
    closeScreen();
  };

  const save = async () => {
    await form.submitForm();
    if (!form.values.time) return scrollView.current?.scrollTo({ y: 0, animated: false });
    const body = mapValuesToFeed(form.values);
    const reload = () => dispatch(loadHorseDailyFeeds(horseId)).catch(logUnhandled(TAG));
    const edit = (feedId: string) => withAnotherTry(() => patchEditHorseDailyFeed(feedId, body));
    const create = () => withAnotherTry(() => dispatch(() => postCreateHorseDailyFeed(body)));
    if (id) await write(() => edit(id), reload, 'EditDailyFeed', 'Error when editing');
    else await write(create, reload, 'SaveDailyFeed', 'Error when saving');
  };

  const remove = async () => {
    const answer = await promiseDialog(ConfirmDeleteWithOrangeButtonModal, {
      title: t('DailyFeed.DELETE_FEED_TITLE'),
      message: t('DailyFeed.DELETE_FEED_MESSAGE'),
    });
    if (!id || answer !== ConfirmDeleteWithOrangeButtonModal.Result.CONFIRM) return;
    track('delete');
    await write(
      () => deletion.withAnotherTry(() => removeHorseDailyFeed(id).catch(ignoreGone)),
      () => onHorseDailyFeedDeleted?.(),
      'DeleteDailyFeed',
      'Error when deleting',
    );
  };

  useUnsavedChanges({
    checkIfHaveUnsavedChanges: () => form.dirty && !isWriting.current,
    checkIfUserWantsToLeave: async () => {
      const answer = await promiseDialog(UnsavedChangesModal);
      if (answer === UnsavedChangesModal.Result.SAVE) await oneAtATime(save);
      return answer === UnsavedChangesModal.Result.DONT_SAVE;
    },
  });

  const { setValues } = form;
  const onLineChange = useCallback(
    (group: LineGroup, key: number, field: LineField, value: string | null) =>
      setValues((values) => ({ ...values, [group]: changeLine(values[group], key, field, value) })),
    [setValues],
  );

  return { form, scrollView, isSaving, onLineChange, save: () => oneAtATime(save), remove: () => oneAtATime(remove) };
};
