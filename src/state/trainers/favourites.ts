import { createReducer } from '@reduxjs/toolkit';
import {
  type ApiResponse,
  getProfileData,
  updateFavorites as putFavourites,
  type TrainerRecord,
  type UserProfile,
} from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { defineRequest } from '@/core/store';
import { getStore } from '../getStore';
import { loadingProfile } from '../profile';

/** `isFavourite` is the state before the change. */
type Toggle = { trainerId: string; isFavourite: boolean };
/** By trainer id. A favourite's own `id` is left out. */
type FavouriteRecords = Record<string, Omit<TrainerRecord, 'id'>>;
type Intentions = Record<string, boolean>;

const UPDATE_FAVOURITES = 'UPDATE_FAVOURITES';
const UPDATE_FAVOURITES_SUCCESS = 'UPDATE_FAVOURITES_SUCCESS';
const UPDATE_FAVOURITES_FAILED = 'UPDATE_FAVOURITES_FAILED';

export const updatingFavourites = defineRequest<ApiResponse<UserProfile>, Toggle>(
  UPDATE_FAVOURITES,
  UPDATE_FAVOURITES_SUCCESS,
  UPDATE_FAVOURITES_FAILED,
);

/** By trainer id. */
const lastTaps = new Map<string, symbol>();

/** The server takes whole lists: each holds every change that is still under way. */
const wantedFavourites = (ids: string[], intentions: Intentions) => {
  const added = Object.keys(intentions).filter((id) => intentions[id]);
  const kept = ids.filter((id) => intentions[id] === undefined);
  return [...kept, ...added];
};

export const updateFavorites = ({ trainerId, isFavourite }: Toggle) => {
  const tap = Symbol(trainerId);
  lastTaps.set(trainerId, tap);
  const putWanted = async () => {
    const isSamePerson = TokenStore.rememberSignIn();
    // Another phone may have changed the list since this one read it.
    const { ids } = idsOf(await getProfileData());
    if (!isSamePerson()) throw new Error('Signed out before the favourites were sent');
    const { favouritesIntention } = getStore().getState();
    // This tap's intention may be missing there: the end of an earlier tap that wanted the same has removed it.
    const own = lastTaps.get(trainerId) === tap ? { [trainerId]: !isFavourite } : {};
    return putFavourites(wantedFavourites(ids, { ...favouritesIntention, ...own }));
  };
  return updatingFavourites.send(putWanted, { trainerId, isFavourite }, { lineKey: 'favourites' });
};

const favouritesOf = ({ favoriteTrainers }: Pick<UserProfile, 'favoriteTrainers'>) =>
  (favoriteTrainers ?? []).filter((trainer) => trainer !== null);

const idsOf = (profile: UserProfile) => ({ ids: favouritesOf(profile).map(({ id }) => id) });

const noFavourites: { ids: string[] } = { ids: [] };
export const favourites = createReducer(noFavourites, (builder) => {
  builder
    .addCase(loadingProfile.succeeded, (_, { result }) => idsOf(result))
    .addCase(updatingFavourites.succeeded, (_, { result }) => idsOf(result.data));
});

const recordsOf = (profile: UserProfile): FavouriteRecords =>
  Object.fromEntries(favouritesOf(profile).map(({ id, ...trainer }) => [id, trainer]));

const noRecords: FavouriteRecords = {};
export const favouritesTrainers = createReducer(noRecords, (builder) => {
  builder
    .addCase(loadingProfile.succeeded, (_, { result }) => recordsOf(result))
    // Kept here too, since a new favourite would otherwise be unknown once the search that found it is replaced.
    .addCase(updatingFavourites.succeeded, (_, { result }) => recordsOf(result.data));
});

const forget = (intentions: Intentions, { trainerId, isFavourite }: Toggle) => {
  // A later tap on the same heart wants the opposite and is still under way.
  if (intentions[trainerId] === !isFavourite) delete intentions[trainerId];
};

const noIntentions: Intentions = {};
export const favouritesIntention = createReducer(noIntentions, (builder) => {
  builder
    .addCase(updatingFavourites.requested, (intentions, { trainerId, isFavourite }) => {
      intentions[trainerId] = !isFavourite;
    })
    .addCase(updatingFavourites.succeeded, forget)
    .addCase(updatingFavourites.failed, forget);
});
