import { useMemo, useState } from 'react';
import type { Horse } from '@/core/api';
import { logUnhandled } from '@/core/log';
import { trackDiaryEvent } from '@/core/usageEvents';
import { useLinkTo } from '@/navigator/links/useLinkTo';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppSelector } from '@/state/hooks';
import { isTrainer } from '@/state/profile';
import { HorseNavigation } from '../../HorseNavigation';
import { deleteSelectedHorses } from './deleteSelectedHorses';
import type { HorseSelection } from './horseSelection';
import { openDailyFeeds, reloadHorses } from './useHorsesList';

/** Whether the manage-horses sheet is open, and what it offers; an action that isn't offered is absent. */
export const useManageHorses = ({ horse, horses, mayShare }: HorseSelection, hasHorses: boolean) => {
  const [showManageHorsesSheet, setShown] = useState(false);
  const mayAddHorse = !useAppSelector(isTrainer);

  // It may lead to the diary behind the sheet.
  useLinkTo('TrainingDiaryHome', () => setShown(false));

  const actions = useMemo(() => {
    const closingSheet = (act: () => void, usageEvent?: string) => () => {
      setShown(false);
      if (usageEvent) trackDiaryEvent(usageEvent);
      act();
    };
    const share = (horseId: string) => HorseNavigation.goToShareHorseScreen(horseId, reloadHorses);
    const remove = () => deleteSelectedHorses(horses).catch(logUnhandled('ManageHorses'));
    return {
      onManageHorsesPress: () => {
        trackDiaryEvent(hasHorses ? 'd_manage_horses_click' : 'd_empty_manage_horses_click');
        setShown(true);
      },
      onHideManageHorses: () => setShown(false),
      onViewHorsePress: ({ id }: Horse) => {
        setShown(false);
        NavigationService.navigate('EditHorse', { horseId: id });
      },
      onCreateHorsePress: mayAddHorse ? closingSheet(HorseNavigation.goToCreateHorseScreen) : undefined,
      onViewSelectedHorseDailyFeedsPress:
        horse && closingSheet(() => openDailyFeeds(horse.id), 'd_manage_horses_view_feeds_click'),
      onShareSelectedHorsePress:
        horse && mayShare ? closingSheet(() => share(horse.id), 'd_manage_horses_share_click') : undefined,
      onDeleteSelectedHorses: horses.length > 0 ? closingSheet(remove, 'd_manage_horses_delete_click') : undefined,
    };
  }, [horse, horses, mayShare, hasHorses, mayAddHorse]);

  return { showManageHorsesSheet, ...actions };
};
