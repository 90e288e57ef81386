import { createSelector } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import type { DiaryPeriod } from '@/core/api';
import { getUserId } from '../profile';
import type { AppState } from '../types';

const diary = (state: AppState) => state.trainingDiary;

export const getMyHorses = (state: AppState) => diary(state).horses.data;
export const getMyHorsesLoading = (state: AppState) => diary(state).horses.loading;
export const getMyHorsesError = (state: AppState) => diary(state).horses.error;
export const getMyHorseById = (id: string | null | undefined) => (state: AppState) =>
  getMyHorses(state)?.find((horse) => horse.id === id);
/** In the order of the stored list. */
export const getMyHorsesByIds = (ids: string[]) =>
  createSelector([getMyHorses], (horses) => horses?.filter((horse) => ids.includes(horse.id)) ?? []);
export const getMyHorsesForBooking = createSelector([getMyHorses], (horses) =>
  horses?.filter(({ allowedActions }) => allowedActions.createBooking),
);
export const getMyOwnedHorses = createSelector([getMyHorses, getUserId], (horses, userId) =>
  horses?.filter(({ ownerId }) => ownerId === userId),
);
export const getSelectedHorsesIds = (state: AppState) => diary(state).selectedHorsesIds;
export const getHorseSavingLoading = (state: AppState) => diary(state).horseSaving.loading;
export const getHorseCreationParams = (state: AppState) => diary(state).horseCreationParameters;
export const getHorsesNearestScheduledReminders = (state: AppState) => diary(state).horsesNearestScheduledReminders;
export const getHorseDailyFeeds = (state: AppState) => diary(state).horseDailyFeeds;

export const getHorseEventsAndAnalyses = (state: AppState) => diary(state).horseEvents.data;
export const getHorseEventsLoadedPeriod = (state: AppState) => diary(state).horseEvents.loadedPeriod;
const ALL_DAYS: DiaryPeriod = { fromInclusive: '0000-01-01', toInclusive: '9999-12-31' };
/** The days of which nothing is missing that the selected horses have. */
export const getCompletePeriod = (state: AppState) => {
  const { selectedHorsesIds, horseEvents } = diary(state);
  if (selectedHorsesIds?.length === 0) return ALL_DAYS;
  return dequal(horseEvents.horsesIds, selectedHorsesIds) ? horseEvents.loadedPeriod : null;
};
export const getHorseEventsError = (state: AppState) => diary(state).horseEvents.error;
export const getHorseEventsTrainingTypes = (state: AppState) => diary(state).creationParameters.trainingTypes;
export const getHorseEventsSurfaces = (state: AppState) => diary(state).creationParameters.surfaces;
export const getHorseEventsQuestionnaires = (state: AppState) => diary(state).creationParameters.questionnaires;
export const getHorseEventsCreationParamsLoading = (state: AppState) => diary(state).creationParameters.loading;
export const getHorseEventsCreationParamsError = (state: AppState) => diary(state).creationParameters.error;
export const getHorseEventData = (state: AppState) => diary(state).horseEvent.data;
export const getDeleteHorseEventLoading = (state: AppState) => diary(state).deleteHorseEvent.loading;

export const getDiaryEventsCountStats = (state: AppState) => diary(state).eventsCounts.data;
export const getDiaryEventsCountStatsLoading = (state: AppState) => diary(state).eventsCounts.loading;
export const getDiaryEventsCountStatsError = (state: AppState) => diary(state).eventsCounts.error;
export const getDetailedHorseStats = (state: AppState) => diary(state).detailedStats.data;
export const getDetailedHorseStatsLoading = (state: AppState) => diary(state).detailedStats.loading;
export const getDetailedHorseStatsError = (state: AppState) => diary(state).detailedStats.error;

export const getChecklists = (state: AppState) => diary(state).checklists;
export const getAutoCompleteChecklistItems = (state: AppState) => diary(state).autoCompleteChecklistItems;
