import { useRef } from 'react';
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
import { useForm } from '@/components/inputs/form';
import { ignoreGone, patchEditHorseDailyFeed, postCreateHorseDailyFeed, removeHorseDailyFeed } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n';
import { describeFailure, logError, logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppDispatch } from '@/state/hooks';
import { loadHorseDailyFeeds } from '@/state/training-diary';
import { mapFeedToValues, mapValuesToFeed, validationSchema } from './feedForm';

const TAG = 'HorseDailyFeed';

/** The form of one meal, and the ways in which it is saved, deleted and left. */
export const useDailyFeedEditor = ({ navigation, route }: ScreenProps<'HorseDailyFeed'>, track: TrackEvent) => {
  const { dailyFeed, allowedToEditHorse, onHorseDailyFeedDeleted } = route.params;
  const { id, horseId } = dailyFeed;
  const dispatch = useAppDispatch();
  const form = useForm(() => mapFeedToValues(dailyFeed, allowedToEditHorse), validationSchema);
  const oneAtATime = useOneAtATime(TAG);
  const { withAnotherTry, isFormOpen } = useAnotherTry();
  const deletion = useAnotherTry('command');
  const closeScreen = useCloseScreen();
  const scrollView = useRef<ScrollView>(null);

  /** The screen closes after a success alone. */
  const write = async (request: () => Promise<unknown>, refreshList: () => void, tag: string, failure: string) => {
    const isSamePerson = TokenStore.rememberSignIn();
    const editorKey = navigation.getState().routes.at(-2)?.key;
    try {
      await request();
    } catch (error) {
      logError(tag, failure, describeFailure(error));
      // Not awaited: the form comes back behind it.
      if (isFormOpen()) promiseDialog(ErrorDialog).catch(logUnhandled(TAG));
      return;
    }
    if (!isSamePerson()) return;
    // The person may have gone on meanwhile, even to the list of another horse.
    if (navigation.getState().routes.some(({ key }) => key === editorKey)) refreshList();
    closeScreen();
  };

  const save = () =>
    form.submit(
      (values) => {
        const body = mapValuesToFeed(values);
        const reload = () => dispatch(loadHorseDailyFeeds(horseId)).catch(logUnhandled(TAG));
        const edit = (feedId: string) => withAnotherTry(() => patchEditHorseDailyFeed(feedId, body));
        const create = () => withAnotherTry(() => dispatch(() => postCreateHorseDailyFeed(body)));
        return id
          ? write(() => edit(id), reload, 'EditDailyFeed', 'Error when editing')
          : write(create, reload, 'SaveDailyFeed', 'Error when saving');
      },
      () => scrollView.current?.scrollTo({ y: 0, animated: false }),
    );

  const remove = async () => {
    const answer = await promiseDialog(ConfirmDeleteWithOrangeButtonModal, {
      title: t('DailyFeed.DELETE_FEED_TITLE'),
      message: t('DailyFeed.DELETE_FEED_MESSAGE'),
    });
    if (!id || answer !== ConfirmDeleteWithOrangeButtonModal.Result.CONFIRM) return;
    track('delete');
    await form.lockDuring(() =>
      write(
        () => deletion.withAnotherTry(() => removeHorseDailyFeed(id).catch(ignoreGone)),
        () => onHorseDailyFeedDeleted?.(),
        'DeleteDailyFeed',
        'Error when deleting',
      ),
    );
  };

  useUnsavedChanges({
    checkIfHaveUnsavedChanges: () => form.isChanged() && !form.isSending(),
    checkIfUserWantsToLeave: async () => {
      const answer = await promiseDialog(UnsavedChangesModal);
      if (answer === UnsavedChangesModal.Result.SAVE) await save();
      return answer === UnsavedChangesModal.Result.DONT_SAVE;
    },
  });

  return { form, scrollView, save, remove: () => oneAtATime(remove) };
};
