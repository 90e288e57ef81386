import { createReducer } from '@reduxjs/toolkit';
import { type ApiFailure, getAppHeaderBanner, type HeaderBanner } from '@/core/api';
import { defineAction, defineRequest } from '@/core/store';
import { trackRequest } from '../trackRequest';
import type { AppState } from '../types';

type AppHeaderState = {
  header: HeaderBanner | null;
  /** False once the person has closed the banner. */
  showBanner: boolean;
  loading: boolean;
  error: ApiFailure | null;
};

const initialState: AppHeaderState = { header: null, showBanner: true, loading: false, error: null };

const loadingBanner = defineRequest<{ banner?: HeaderBanner | null }>(
  'LOAD_HEADER_BANNER',
  'LOAD_HEADER_BANNER_SUCCESS',
  'LOAD_HEADER_BANNER_ERROR',
);

export const loadAppHeaderBanner = () => loadingBanner.send(getAppHeaderBanner);
export const hideAppBanner = defineAction('HIDE_APP_BANNER');

export const appHeader = createReducer(initialState, (builder) => {
  trackRequest(builder, loadingBanner, {
    loading: 'loading',
    requested: (state) => {
      state.header = null;
    },
    succeeded: (state, { result }) => {
      state.header = result.banner ?? null;
    },
    failed: (state, { error }) => {
      state.header = null;
      state.error = error;
    },
  });
  builder.addCase(hideAppBanner, (state) => {
    state.showBanner = false;
  });
});

export const getHeaderBanner = (state: AppState) => state.appHeader.header;
export const getShowBanner = (state: AppState) => state.appHeader.showBanner;
