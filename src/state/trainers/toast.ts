import { createReducer } from '@reduxjs/toolkit';
import { sleep } from '@/core/events';
import { defineAction } from '@/core/store';
import type { AppDispatch, AppState } from '../types';
import { updatingFavourites } from './favourites';

/** `isFavourite` is the trainer's state before the change that the toast confirms. */
type FavouriteToast = { isFavourite: boolean; trainerId: string };

export const SHOW_TOAST = 'SHOW_TOAST';
const HIDE_TOAST = 'HIDE_TOAST';
const SHOWN_FOR = 3000;

const showing = defineAction<FavouriteToast>(SHOW_TOAST);
const hiding = defineAction<{ trainerId: string }>(HIDE_TOAST);

/** Changes nothing while a toast shows. */
export const toggleToast =
  ({ isFavourite, trainerId }: FavouriteToast) =>
  async (dispatch: AppDispatch, getState: () => AppState) => {
    if (getState().toast) return;
    dispatch(showing({ isFavourite, trainerId }));
    await sleep(SHOWN_FOR);
    dispatch(hiding({ trainerId }));
  };

export const toast = createReducer<FavouriteToast | null>(null, (builder) => {
  builder
    .addCase(showing, (_, { isFavourite, trainerId }) => ({ isFavourite, trainerId }))
    .addCase(hiding, () => null)
    .addCase(updatingFavourites.failed, (shown, { trainerId }) => (shown?.trainerId === trainerId ? null : shown));
});

export const getFavouriteToast = (state: AppState) => state.toast;
