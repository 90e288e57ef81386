import type { Horse } from '@/core/api';
import { NavigationService } from '@/navigator/NavigationService';
import type { RouteParams } from '@/navigator/routeParams';
import { getStore } from '@/state/getStore';
import { getMyHorses, loadMyHorses } from '@/state/training-diary';

type CreateHorseOptions = {
  onAddHorse?: NonNullable<RouteParams['EditHorse']>['onExitSavingHorse'];
  dontPeformNavigationOnSave?: boolean;
};

export const HorseNavigation = {
  async getOrLoadMyHorses(): Promise<Horse[]> {
    const { dispatch, getState } = getStore();
    return getMyHorses(getState()) ?? dispatch(loadMyHorses());
  },

  goToCreateHorseScreen: ({ onAddHorse, dontPeformNavigationOnSave = false }: CreateHorseOptions = {}) =>
    NavigationService.navigate('EditHorse', {
      horseId: null,
      onExitSavingHorse: onAddHorse,
      dontPeformNavigationOnSave,
    }),

  goToShareHorseScreen: (horseId: string, onParticipantsSaved: () => void) =>
    NavigationService.navigate('ShareHorse', { horseId, onParticipantsSaved }),

  goToHorseActivitiesScreen: (horse: Pick<Horse, 'id' | 'name'>) =>
    NavigationService.navigate('HorseActivities', { horse }),
};
