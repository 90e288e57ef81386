import { createSelector } from '@reduxjs/toolkit';
import type { TrainerRecord } from '@/core/api';
import type { AppState } from '../types';
import { getSuggestedTrainers } from './suggestion';
import { getFoundTrainers } from './trainers';

const getFavouriteRecords = (state: AppState) => state.favouritesTrainers;
const getFavouriteIds = (state: AppState) => state.favourites.ids;

/** Looks in every place that holds trainers. */
const getTrainerFinder = createSelector(
  [getFoundTrainers, getFavouriteRecords, getSuggestedTrainers],
  (found, favourites, suggested) =>
    (id: string): TrainerRecord | undefined => {
      if (!id) throw new Error('Id not specified!');
      const hasId = (trainer: TrainerRecord) => trainer.id === id;
      const favourite = favourites[id];
      const trainer = found?.find(hasId) ?? (favourite && { ...favourite, id }) ?? suggested?.find(hasId);
      if (!trainer) {
        console.warn(
          `Unable to find favourite trainer ${id} in state. Did you add new favourite trainers source by chance?`,
        );
      }
      return trainer;
    },
);

export const trainerById = (id: string) => (state: AppState) => getTrainerFinder(state)(id);

export const getFavourites = createSelector([getFavouriteIds, getTrainerFinder], (ids, findTrainer) =>
  ids.map(findTrainer).filter((trainer) => trainer !== undefined),
);

/** What the person has asked for counts before the server's answer. */
export const isFavourite = (trainerId: string) => (state: AppState) =>
  state.favouritesIntention[trainerId] ?? getFavouriteIds(state).includes(trainerId);
