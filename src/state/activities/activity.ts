import { createReducer } from '@reduxjs/toolkit';
import { type PendingActivities, type PendingActivitiesList, resetPendingActivities } from '@/core/api';
import { apiRequest, defineAction } from '@/core/store';
import { bookingLesson } from '../booking';
import type { AppState } from '../types';

type ActivityState = {
  pendingActivities: PendingActivities;
  /** The activity lists load again the next time one of them is shown. */
  shouldRefreshActivities: boolean;
  /** Of the person's own, or told by a push: what is in front then loads at once. */
  changeCount: number;
};

const initialState: ActivityState = {
  pendingActivities: { upcomings: false, requests: false, feedbacks: false },
  shouldRefreshActivities: false,
  changeCount: 0,
};

const pendingLoaded = defineAction<{ payload: PendingActivities }>('LOAD_PENDING_ACTIVITIES_SUCCESS');
const upcomingsViewed = defineAction('VIEW_PENDING_UPCOMINGS');
const requestsViewed = defineAction('VIEW_PENDING_REQUESTS');
const feedbacksViewed = defineAction('VIEW_PENDING_FEEDBACKS');

const view = (viewed: { type: string }, list: PendingActivitiesList) =>
  apiRequest([viewed.type], () => resetPendingActivities(list));

export const pendingActivitiesLoaded = (payload: PendingActivities) => pendingLoaded({ payload });
export const viewPendingUpcomings = () => view(upcomingsViewed, 'upcoming');
export const viewPendingRequests = () => view(requestsViewed, 'requests');
export const viewPendingFeedbacks = () => view(feedbacksViewed, 'feedbacks');
export const invalidateActivities = defineAction('Activities/INVALIDATE_ACTIVITIES');
export const refreshedActivities = defineAction('Activities/REFRESHED_ACTIVITIES');

const isAnySet = ({ upcomings, requests, feedbacks }: PendingActivities) => upcomings || requests || feedbacks;

const countChange = (state: ActivityState) => {
  state.shouldRefreshActivities = true;
  state.changeCount += 1;
};

export const activity = createReducer(initialState, (builder) => {
  builder
    .addCase(pendingLoaded, (state, { payload }) => {
      // The same flags come every few seconds: assigned one by one, they leave the record the same object.
      Object.assign(state.pendingActivities, payload);
      // A quiet poll says nothing of the person's own changes, which the lists may not have shown yet.
      state.shouldRefreshActivities ||= isAnySet(payload);
    })
    .addCase(upcomingsViewed, ({ pendingActivities }) => {
      pendingActivities.upcomings = false;
    })
    .addCase(requestsViewed, ({ pendingActivities }) => {
      pendingActivities.requests = false;
    })
    .addCase(feedbacksViewed, ({ pendingActivities }) => {
      pendingActivities.feedbacks = false;
    })
    .addCase(invalidateActivities, countChange)
    .addCase(bookingLesson.succeeded, countChange)
    .addCase(refreshedActivities, (state) => {
      state.shouldRefreshActivities = false;
    });
});

export const areUpcomingActivitiesPending = (state: AppState) => state.activity.pendingActivities.upcomings;
export const areRequestActivitiesPending = (state: AppState) => state.activity.pendingActivities.requests;
export const areFeedbackActivitiesPending = (state: AppState) => state.activity.pendingActivities.feedbacks;
export const isAnyActivityPending = (state: AppState) => isAnySet(state.activity.pendingActivities);
export const getShouldRefreshActivities = (state: AppState) => state.activity.shouldRefreshActivities;
export const getChangeCount = (state: AppState) => state.activity.changeCount;
