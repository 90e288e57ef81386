import type { Horse } from '@/core/api';
import { NavigationService } from '@/navigator/NavigationService';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { getStore } from '@/state/getStore';
import { setSelectedHorses } from '@/state/training-diary';
import type { EditHorseTab } from '@/training-diary/EditHorseTab';

const select = ({ id }: Horse) => getStore().dispatch(setSelectedHorses([id]));

export const openHorse = (horse: Horse, initialTab: EditHorseTab) => {
  select(horse);
  NavigationService.navigate('EditHorse', { horseId: horse.id, initialTab });
};

export const openDiaryOf = (horse: Horse) => {
  select(horse);
  NavigationShortcuts.diary.home();
};
