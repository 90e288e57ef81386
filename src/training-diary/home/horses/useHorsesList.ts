import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { failureText, postJoinHorseViaShareLink } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { t, translationOrFallback } from '@/core/i18n';
import { logError, logUnhandled } from '@/core/log';
import { trackDiaryEvent } from '@/core/usageEvents';
import { NavigationService } from '@/navigator/NavigationService';
import type { ScreenProps } from '@/navigator/routeParams';
import { links } from '@/platform/links';
import { getStore } from '@/state/getStore';
import { useAppSelector } from '@/state/hooks';
import {
  getMyHorses,
  getMyHorsesError,
  getSelectedHorsesIds,
  loadHorseDailyFeeds,
  loadMyHorses,
  setSelectedHorses,
} from '@/state/training-diary';
import { EditHorseTab } from '../../EditHorseTab';

const LOG_TAG = 'useHorsesList';

export const refreshHorses = () => getStore().dispatch(loadMyHorses());

/** For those who don't wait: the diary shows a failure as its load error. */
export const reloadHorses = () => {
  refreshHorses().catch(logUnhandled(LOG_TAG));
};

const onSelectedHorsesIdsChange = (ids: string[]) => {
  getStore().dispatch(setSelectedHorses(ids));
};

export const trackHomeEvent = (action: 'load' | 'quit') => {
  const horses = getMyHorses(getStore().getState());
  if (horses) trackDiaryEvent(`d_${horses.length > 0 ? 'horse' : 'empty'}_home_${action}`);
};

export const openDailyFeeds = (horseId: string) =>
  NavigationService.navigate('EditHorse', { horseId, initialTab: EditHorseTab.DAILY_FEED });

type Screen = ScreenProps<'TrainingDiaryHome'>;
type IsCurrent = () => boolean;

const openFirstDailyFeeds = async (isCurrent: IsCurrent) => {
  const horse = (await refreshHorses()).find(({ allowedActions }) => allowedActions.createBooking);
  if (!horse || !isCurrent()) return;
  await getStore().dispatch(loadHorseDailyFeeds(horse.id));
  if (isCurrent() && NavigationService.activeRouteName === 'TrainingDiaryHome') openDailyFeeds(horse.id);
};

const tellOfFailedJoin = async (e: unknown) => {
  // The link's query holds the token, which opens the horse's diary to whoever has it.
  const url = (await links.initialUrl())?.split('?')[0];
  logError(LOG_TAG, 'Error joining the horse via link.', { url, e });
  await promiseDialog(ErrorDialog, {
    title: t('TrainingDiary.SHARE_HORSE.DIARY_VIEW_ERROR'),
    message: translationOrFallback(failureText(e, 'errorCode') ?? 'General.SERVER_ERROR', 'General.SERVER_ERROR'),
  });
};

/** Gives whether it went through. */
const joinHorse = async (token: string, isCurrent: IsCurrent) => {
  const isSamePerson = TokenStore.rememberSignIn();
  const joined = await postJoinHorseViaShareLink(token).catch((failure) => {
    if (isSamePerson()) tellOfFailedJoin(failure).catch(logUnhandled(LOG_TAG));
  });
  if (!joined || !isSamePerson()) return false;
  await refreshHorses();
  if (isCurrent()) onSelectedHorsesIdsChange([joined.horseId]);
  return true;
};

/** The person's horses and which of them the diary shows. Loads them, and follows the link that led here. */
export const useHorsesList = () => {
  const { token, dailyFeeds } = useRoute<Screen['route']>().params ?? {};
  const navigation = useNavigation<Screen['navigation']>();

  const startUp = useEffectEvent(async (shareToken: string | undefined, isCurrent: IsCurrent) => {
    if (dailyFeeds) await openFirstDailyFeeds(isCurrent);
    else if (!shareToken) await refreshHorses();
    else if (!(await joinHorse(shareToken, isCurrent))) {
      // Starts up anew, without the link: pressed again, that is another try.
      if (isCurrent()) navigation.setParams({ token: undefined });
      return;
    }
    if (isCurrent()) trackHomeEvent('load');
  });
  useEffect(() => {
    let isCurrent = true;
    startUp(token, () => isCurrent).catch(logUnhandled(LOG_TAG));
    return () => {
      isCurrent = false;
    };
  }, [token]);

  return {
    horses: useAppSelector(getMyHorses),
    /** False again as soon as another load begins. */
    horsesError: useAppSelector(getMyHorsesError),
    selectedHorsesIds: useAppSelector(getSelectedHorsesIds),
    onSelectedHorsesIdsChange,
  };
};
