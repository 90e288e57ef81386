import { createReducer } from '@reduxjs/toolkit';
import { defineAction } from '@/core/store';
import type { AppState } from '../types';

type VideoDownloadToast = { titleText: string; bodyText: string };

const initialState: { currentToast: VideoDownloadToast | null } = { currentToast: null };

const showing = defineAction<{ toast: VideoDownloadToast }>('SHOW_VIDEO_DOWNLOAD_TOAST');

export const showVideoDownloadToast = ({ titleText, bodyText }: VideoDownloadToast) =>
  showing({ toast: { titleText, bodyText } });
export const closeVideoDownloadToast = defineAction('CLOSE_VIDEO_DOWNLOAD_TOAST');

export const videoDownloadToast = createReducer(initialState, (builder) => {
  builder
    .addCase(showing, (_, { toast }) => ({ currentToast: toast }))
    .addCase(closeVideoDownloadToast, () => initialState);
});

export const getCurrentToast = (state: AppState) => state.videoDownloadToast.currentToast;
