import { createReducer } from '@reduxjs/toolkit';
import { type ActivityRecord, type ActivityType, failureStatus, getActivityByTypeAndId } from '@/core/api';
import { defineRequest } from '@/core/store';
import { errorText } from '../errorText';
import { trackRequest } from '../trackRequest';
import type { AppState } from '../types';

type ActivityDetails = {
  data: ActivityRecord | null;
  /** The server's code or a text key. */
  error: string | null;
  /** The booking was removed, here or on another phone. */
  isGone: boolean;
  loading: boolean;
};

const initialState: ActivityDetails = { data: null, error: null, isGone: false, loading: true };

const loadingDetails = defineRequest<ActivityRecord>(
  'LOAD_DETAILS',
  'LOAD_DETAILS_SUCCESS',
  'LOAD_DETAILS_ERROR',
).inPart('activityDetails');

export const loadActivityDetails = (type: ActivityType, id: string) =>
  loadingDetails.send(() => getActivityByTypeAndId(type, id, true));

/** Leaves the booking in sight until it is known what the rider has changed. */
export const refreshActivityDetails = (type: ActivityType, id: string) =>
  loadingDetails.refresh(() => getActivityByTypeAndId(type, id, true));

export const activityDetails = createReducer(initialState, (builder) => {
  trackRequest(builder, loadingDetails, {
    loading: 'loading',
    requested: (state) => {
      state.error = null;
      state.isGone = false;
    },
    succeeded: (state, { result }) => {
      state.data = result;
    },
    failed: (state, { error }) => {
      state.error = errorText(error, { fallback: 'General.SERVER_ERROR' });
      state.isGone = failureStatus(error) === 404;
    },
  });
});

export const getActivityDetails = (state: AppState) => state.activityDetails.data;
export const getActivityDetailsLoading = (state: AppState) => state.activityDetails.loading;
export const isActivityGone = (state: AppState) => state.activityDetails.isGone;
export const getActivityDetailsError = (state: AppState) => state.activityDetails.error;
