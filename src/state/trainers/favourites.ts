import { createReducer } from '@reduxjs/toolkit';
import { type ApiResponse, updateFavorites as putFavourites, type TrainerRecord, type UserProfile } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { createSerialExecutor } from '@/core/events';
import { defineRequest } from '@/core/store';
import { getStore } from '../getStore';
import { loadingProfile } from '../profile';
import type { AppState } from '../types';

/** `isFavourite` is the state before the change. */
type Toggle = { trainerId: string; isFavourite: boolean };
/** By trainer id. A favourite's own `id` is left out. */
type FavouriteRecords = Record<string, Omit<TrainerRecord, 'id'>>;
type Intentions = Record<string, boolean>;

export const UPDATE_FAVOURITES = 'UPDATE_FAVOURITES';
export const UPDATE_FAVOURITES_SUCCESS = 'UPDATE_FAVOURITES_SUCCESS';
export const UPDATE_FAVOURITES_FAILED = 'UPDATE_FAVOURITES_FAILED';

const updating = defineRequest<ApiResponse<UserProfile>, Toggle>(
  UPDATE_FAVOURITES,
  UPDATE_FAVOURITES_SUCCESS,
  UPDATE_FAVOURITES_FAILED,
);

const oneAfterAnother = createSerialExecutor();

/** The server takes whole lists: each holds every change that is still under way. */
const wantedFavourites = ({ favourites, favouritesIntention }: AppState) => {
  const added = Object.keys(favouritesIntention).filter((id) => favouritesIntention[id]);
  const kept = favourites.ids.filter((id) => favouritesIntention[id] === undefined);
  return [...kept, ...added];
};

export const updateFavorites = ({ trainerId, isFavourite }: Toggle) => {
  const isSamePerson = TokenStore.rememberSignIn();
  const putWanted = () => {
    if (!isSamePerson()) throw new Error('Signed out before the favourites were sent');
    return putFavourites(wantedFavourites(getStore().getState()));
  };
  return updating.send(() => oneAfterAnother(putWanted), { trainerId, isFavourite });
};

const favouritesOf = ({ favoriteTrainers }: Pick<UserProfile, 'favoriteTrainers'>) =>
  (favoriteTrainers ?? []).filter((trainer) => trainer !== null);

const idsOf = (profile: UserProfile) => ({ ids: favouritesOf(profile).map(({ id }) => id) });

const noFavourites: { ids: string[] } = { ids: [] };
export const favourites = createReducer(noFavourites, (builder) => {
  builder
    .addCase(loadingProfile.succeeded, (_, { result }) => idsOf(result))
    .addCase(updating.succeeded, (_, { result }) => idsOf(result.data));
});

const recordsOf = (profile: UserProfile): FavouriteRecords =>
  Object.fromEntries(favouritesOf(profile).map(({ id, ...trainer }) => [id, trainer]));

const noRecords: FavouriteRecords = {};
export const favouritesTrainers = createReducer(noRecords, (builder) => {
  builder
    .addCase(loadingProfile.succeeded, (_, { result }) => recordsOf(result))
    // Or a new favourite would leave the list with the search that found it.
    .addCase(updating.succeeded, (_, { result }) => recordsOf(result.data));
});

const forget = (intentions: Intentions, { trainerId, isFavourite }: Toggle) => {
  // A later tap on the same heart wants the opposite and is still under way.
  if (intentions[trainerId] === !isFavourite) delete intentions[trainerId];
};

const noIntentions: Intentions = {};
export const favouritesIntention = createReducer(noIntentions, (builder) => {
  builder
    .addCase(updating.requested, (intentions, { trainerId, isFavourite }) => {
      intentions[trainerId] = !isFavourite;
    })
    .addCase(updating.succeeded, forget)
    .addCase(updating.failed, forget);
});
