import { createReducer } from '@reduxjs/toolkit';
import {
  type ActivityRecord,
  activityRequestsReversed,
  getFeedbacks,
  getTrainerById,
  type TrainerRecord,
} from '@/core/api';
import { defineAction, defineRequest } from '@/core/store';
import type { AppDispatch, AppState } from '../types';
import { type ActivityList, defineActivityList, emptyList, upcomingActivities } from './activityList';

type Lesson = {
  /** The activity whose live lesson is about to start. */
  activityToStart: ActivityRecord | null;
  /** That of the last live lesson started, and its trainer. */
  lastActivity: ActivityRecord | null;
  lastActivityTrainer: TrainerRecord | null;
};

const noLesson: Lesson = { activityToStart: null, lastActivity: null, lastActivityTrainer: null };
const initialState: ActivityList & Lesson = { ...emptyList, ...noLesson };

const { firstPageOf, nextPageOf, refreshOf, track, ...list } = defineActivityList({
  partKey: 'riderActivity',
  firstPage: ['LOAD_ACTIVITIES', 'LOAD_ACTIVITIES_SUCCESS', 'LOAD_ACTIVITIES_FAILED'],
  nextPage: ['LOAD_ACTIVITIES_MORE', 'LOAD_ACTIVITIES_MORE_SUCCESS', 'LOAD_ACTIVITIES_MORE_FAILED'],
  removal: ['DELETE_ACTIVITY', 'DELETE_ACTIVITY_SUCCESS', 'DELETE_ACTIVITY_FAILED'],
  tabSwitch: 'Activities/Rider/ACTIVITY_TAB_INDEX',
});
const loadingTrainer = defineRequest<TrainerRecord>('SET_ACTIVITY_TRAINER').inPart('lastActivityTrainer');
const trainingStarted = defineAction<{ activity: ActivityRecord | null }>('START_TRAINING');
const lastActivitySet = defineAction<{ activity: ActivityRecord }>('SET_LAST_ACTIVITY');

export const { switchTab, deleteActivity } = list;
export const getRiderUpcomingActivities = firstPageOf(upcomingActivities);
export const getRiderUpcomingActivitiesMore = nextPageOf(upcomingActivities);
export const refreshUpcomingActivities = refreshOf(upcomingActivities);
export const loadReversedRequests = firstPageOf(activityRequestsReversed);
export const loadReversedRequestsMore = nextPageOf(activityRequestsReversed);
export const refreshReversedRequests = refreshOf(activityRequestsReversed);
export const getFeedback = firstPageOf(getFeedbacks);
export const getFeedbackMore = nextPageOf(getFeedbacks);
export const refreshFeedback = refreshOf(getFeedbacks);
/** Null closes the start dialog. */
export const startTraining = (activity: ActivityRecord | null) => trainingStarted({ activity });
export const setActivityTrainer = (activity: ActivityRecord) => (dispatch: AppDispatch) => {
  dispatch(loadingTrainer.send(() => getTrainerById(activity.trainerId)));
  dispatch(lastActivitySet({ activity }));
};

const closeStartDialog = (state: Lesson) => {
  state.activityToStart = null;
};

export const riderActivity = createReducer(initialState, (builder) => {
  track(builder, (state) => state, {
    tabSwitched: closeStartDialog,
    requested: closeStartDialog,
    failed: (state) => {
      Object.assign(state, noLesson);
    },
  });
  builder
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
