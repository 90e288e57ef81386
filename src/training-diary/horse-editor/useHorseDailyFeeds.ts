import { useEffect, useState } from 'react';
import { promiseDialog, UnsavedChangesModal } from '@/components/dialogs';
import type { DailyFeed } from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { describeFailure, logError, logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { share } from '@/platform/share';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getHorseDailyFeeds, loadHorseDailyFeeds, resetHorseDailyFeeds } from '@/state/training-diary';
import { composeShareDailyFeedsMessage } from '../daily-feeds/composeShareDailyFeedsMessage';
import { NameItemModal } from './horseDialogs';
import { mapHorseToValues } from './horseForm';
import type { HorseEditor } from './useHorseEditor';

const TEXTS = 'TrainingDiary.HORSE_DATA.DAILY_FEED_TAB';

const askForName = async (title: TextKey, message: TextKey, name?: string | null) => {
  const answer = await promiseDialog(NameItemModal, { title: t(title), message: t(message), name });
  return answer?.type === 'SAVE' ? answer.value : undefined;
};

/** The meals of the horse in the editor, and the road from one of them to its own editor. */
export const useHorseDailyFeeds = (
  { horse, form, save, oneAtATime }: HorseEditor,
  navigation: ScreenProps<'EditHorse'>['navigation'],
) => {
  const dispatch = useAppDispatch();
  const { data, loading } = useAppSelector(getHorseDailyFeeds);
  const [openedId] = useState(horse?.id);

  useEffect(() => {
    dispatch(loadHorseDailyFeeds(openedId)).catch(logUnhandled('EditHorse'));
    return () => dispatch(resetHorseDailyFeeds());
  }, [dispatch, openedId]);

  const saveAs = async (name: string | undefined, failure: string) => {
    if (name === undefined) return undefined;
    form.setValue('name', name);
    return save((error) => logError('HorseInfo', failure, describeFailure(error)));
  };

  const saveNewHorse = async () => {
    const { name: stableName, longName } = form.getValues();
    const name = await askForName(
      `${TEXTS}.ADD_NEW_HORSE_NAME_POPUP_TITLE`,
      `${TEXTS}.ADD_NEW_HORSE_NAME_POPUP_MESSAGE`,
      stableName || longName,
    );
    return saveAs(name, 'Error while saving the new horse');
  };

  const settleChanges = async () => {
    const answer = await promiseDialog(UnsavedChangesModal);
    if (answer === UnsavedChangesModal.Result.DONT_SAVE) {
      form.reset(mapHorseToValues(horse));
      return horse;
    }
    if (answer !== UnsavedChangesModal.Result.SAVE) return undefined;
    const name =
      form.getValues().name ||
      (await askForName(`${TEXTS}.ADD_HORSE_NAME_POPUP_TITLE`, `${TEXTS}.ADD_HORSE_NAME_POPUP_MESSAGE`));
    return saveAs(name, 'Error while saving the edited horse');
  };

  /** A meal belongs to a saved horse. Gives nothing when the person backs out or the save fails. */
  const savedHorse = async () => {
    if (!horse) return saveNewHorse();
    return form.isChanged() ? settleChanges() : horse;
  };

  const handleFeedListItemPress = (feed: DailyFeed, title?: string) =>
    oneAtATime(async () => {
      const saved = await savedHorse();
      if (!saved || !navigation.isFocused()) return;
      const name =
        title || (await askForName(`${TEXTS}.ADD_NEW_FEED_POPUP_TITLE`, `${TEXTS}.ADD_NEW_FEED_POPUP_MESSAGE`));
      if (name === undefined) return;
      navigation.navigate('HorseDailyFeed', {
        horseName: saved.name,
        dailyFeed: { ...feed, horseId: saved.id, name: feed.name || name },
        onHorseDailyFeedDeleted: () => dispatch(loadHorseDailyFeeds(saved.id)).catch(logUnhandled('EditHorse')),
        allowedToEditHorse: saved.allowedActions.updateHorse,
      });
    });

  const handleShareDailyFeeds = () => {
    const message = composeShareDailyFeedsMessage(form.getValues().name, data);
    share.open({ message }, { isPersonal: true }).catch(logUnhandled('EditHorse'));
  };

  return { data, loading, handleFeedListItemPress, handleShareDailyFeeds };
};
