import { createReducer } from '@reduxjs/toolkit';
import {
  type ActivityRecord,
  type ApiResponse,
  activityRequestsReversed,
  getActivity,
  getFeedbacks,
  getTrainerById,
  type TrainerRecord,
} from '@/core/api';
import { defineAction, defineRequest } from '@/core/store';
import { errorText } from '../errorText';
import type { AppDispatch, AppState } from '../types';
import {
  type ActivityList,
  appendPage,
  emptyList,
  endNextPage,
  forgetRow,
  pageLoader,
  putRowBack,
  remover,
  showFirstPage,
  startNextPage,
  takeRowOut,
} from './activityList';

type RiderActivity = ActivityList & {
  /** The activity whose live lesson is about to start. */
  activityToStart: ActivityRecord | null;
  /** That of the last live lesson started, and its trainer. */
  lastActivity: ActivityRecord | null;
  lastActivityTrainer: TrainerRecord | null;
};

const initialState: RiderActivity = {
  ...emptyList,
  activityToStart: null,
  lastActivity: null,
  lastActivityTrainer: null,
};

const PART = 'riderActivity';
const loading = defineRequest<ApiResponse<ActivityRecord[]>>(
  'LOAD_ACTIVITIES',
  'LOAD_ACTIVITIES_SUCCESS',
  'LOAD_ACTIVITIES_FAILED',
);
const loadingMore = defineRequest<ApiResponse<ActivityRecord[]>>(
  'LOAD_ACTIVITIES_MORE',
  'LOAD_ACTIVITIES_MORE_SUCCESS',
  'LOAD_ACTIVITIES_MORE_FAILED',
);
const removing = defineRequest<ApiResponse, { activityId: string }>(
  'DELETE_ACTIVITY',
  'DELETE_ACTIVITY_SUCCESS',
  'DELETE_ACTIVITY_FAILED',
);
const loadingTrainer = defineRequest<TrainerRecord>(
  'SET_ACTIVITY_TRAINER',
  'SET_ACTIVITY_TRAINER_SUCCESS',
  'SET_ACTIVITY_TRAINER_FAILED',
);
const tabSwitched = defineAction<{ tabIndex: number }>('Activities/Rider/ACTIVITY_TAB_INDEX');
const trainingStarted = defineAction<{ activity: ActivityRecord | null }>('START_TRAINING');
const lastActivitySet = defineAction<{ activity: ActivityRecord }>('SET_LAST_ACTIVITY');

const firstPage = pageLoader(loading, PART);
const nextPage = pageLoader(loadingMore, PART);
const upcoming: typeof getFeedbacks = (filters, skip, count) => getActivity(filters, skip, count, true);

export const getRiderUpcomingActivities = firstPage(upcoming);
export const getRiderUpcomingActivitiesMore = nextPage(upcoming);
export const loadReversedRequests = firstPage(activityRequestsReversed);
export const loadReversedRequestsMore = nextPage(activityRequestsReversed);
export const getFeedback = firstPage(getFeedbacks);
export const getFeedbackMore = nextPage(getFeedbacks);
export const switchTab = (tabIndex: number) => tabSwitched({ tabIndex });
export const deleteActivity = remover(removing);
/** Null closes the start dialog. */
export const startTraining = (activity: ActivityRecord | null) => trainingStarted({ activity });
export const setActivityTrainer = (activity: ActivityRecord) => (dispatch: AppDispatch) => {
  dispatch(loadingTrainer.send(() => getTrainerById(activity.trainerId), {}, { partKey: 'lastActivityTrainer' }));
  dispatch(lastActivitySet({ activity }));
};

const startAfresh = ({ lastActivity, lastActivityTrainer }: RiderActivity, changes: Partial<RiderActivity>) => ({
  ...initialState,
  lastActivity,
  lastActivityTrainer,
  ...changes,
});

export const riderActivity = createReducer(initialState, (builder) => {
  builder
    .addCase(tabSwitched, (state, { tabIndex }) => startAfresh(state, { tabIndex }))
    .addCase(loading.requested, (state) => startAfresh(state, { loading: true, tabIndex: state.tabIndex }))
    .addCase(loading.succeeded, showFirstPage)
    .addCase(loading.failed, (_, { error }) => ({ ...initialState, error: errorText(error) }))
    .addCase(loadingMore.requested, startNextPage)
    .addCase(loadingMore.succeeded, appendPage)
    .addCase(loadingMore.failed, endNextPage)
    .addCase(removing.requested, takeRowOut)
    .addCase(removing.succeeded, forgetRow)
    .addCase(removing.failed, putRowBack)
    .addCase(trainingStarted, (state, { activity }) => {
      state.activityToStart = activity;
    })
    .addCase(lastActivitySet, (state, { activity }) => {
      state.lastActivity = activity;
    })
    .addCase(loadingTrainer.succeeded, (state, { result }) => {
      state.lastActivityTrainer = result;
    });
});

export const getTabIndex = (state: AppState) => state.riderActivity.tabIndex;
