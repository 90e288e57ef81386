import { createSelector } from '@reduxjs/toolkit';
import type { TrainerRecord } from '@/core/api';
import type { AppState } from '../types';
import { getSuggestedTrainers } from './suggestion';

const getFoundTrainers = (state: AppState) => state.trainers.trainers;
const getFavouriteRecords = (state: AppState) => state.favouritesTrainers;
const getFavouriteIds = (state: AppState) => state.favourites.ids;

/** Looks in every place that holds trainers. */
const getTrainerFinder = createSelector(
  [getFoundTrainers, getFavouriteRecords, getSuggestedTrainers],
  (found, favourites, suggested) =>
    (id: string): TrainerRecord | undefined => {
      const hasId = (trainer: TrainerRecord) => trainer.id === id;
      const favourite = favourites[id];
      return found?.find(hasId) ?? (favourite && { ...favourite, id }) ?? suggested?.find(hasId);
    },
);

export const trainerById = (id: string) => (state: AppState) => getTrainerFinder(state)(id);

export const getFavourites = createSelector([getFavouriteIds, getTrainerFinder], (ids, findTrainer) =>
  ids.map(findTrainer).filter((trainer) => trainer !== undefined),
);

/** What the person has asked for counts before the server's answer. */
export const isFavourite = (trainerId: string) => (state: AppState) =>
  state.favouritesIntention[trainerId] ?? getFavouriteIds(state).includes(trainerId);
