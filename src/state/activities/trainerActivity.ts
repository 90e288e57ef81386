import { createReducer } from '@reduxjs/toolkit';
import { activityRequests, activityRequestsReversed, type CrmStudent, getStudentById } from '@/core/api';
import { apiRequest, defineAction } from '@/core/store';
import type { AppState } from '../types';
import { type ActivityList, defineActivityList, emptyList, upcomingActivities } from './activityList';

/** The popup that tells so shows until it is closed. */
type FeedbackFlag = { feedbackSent: boolean };

const initialState: ActivityList & FeedbackFlag = { ...emptyList, feedbackSent: false };

const { firstPageOf, nextPageOf, refreshOf, track, ...list } = defineActivityList({
  partKey: 'trainerActivity',
  firstPage: ['LOAD_TRAINER_ACTIVITIES', 'LOAD_TRAINER_ACTIVITIES_SUCCESS', 'LOAD_TRAINER_ACTIVITIES_ERROR'],
  nextPage: [
    'LOAD_TRAINER_ACTIVITIES_MORE',
    'LOAD_TRAINER_ACTIVITIES_MORE_SUCCESS',
    'LOAD_TRAINER_ACTIVITIES_MORE_ERROR',
  ],
  removal: ['DELETE_TRAINER_ACTIVITY', 'DELETE_TRAINER_ACTIVITY_SUCCESS', 'DELETE_TRAINER_ACTIVITY_FAILED'],
  tabSwitch: 'Activities/Trainer/ACTIVITY_TAB_INDEX',
});
const feedbackFlagSet = defineAction<{ value: boolean }>('FEEDBACK_SENT_FLAG');

export const { switchTab, deleteActivity } = list;
export const loadUpcomingActivities = firstPageOf(upcomingActivities);
export const loadUpcomingActivitiesMore = nextPageOf(upcomingActivities);
export const refreshUpcomingActivities = refreshOf(upcomingActivities);
export const loadRequests = firstPageOf(activityRequests);
export const loadRequestsMore = nextPageOf(activityRequests);
export const refreshRequests = refreshOf(activityRequests);
export const loadBookingProposals = firstPageOf(activityRequestsReversed);
export const loadBookingProposalsMore = nextPageOf(activityRequestsReversed);
export const refreshBookingProposals = refreshOf(activityRequestsReversed);
/** The trainer's dashboard keeps the student. */
export const loadStudentById = (riderId: string) =>
  apiRequest<CrmStudent>(['LOADING_STUDENT_BY_ID'], () => getStudentById(riderId), { riderId }, { partKey: 'student' });
export const showFeedbackSent = defineAction('SEND_FEEDBACK');
export const closeFeedbackSent = () => feedbackFlagSet({ value: false });

const closePopup = (state: FeedbackFlag) => {
  state.feedbackSent = false;
};

export const trainerActivity = createReducer(initialState, (builder) => {
  track(builder, (state) => state, { tabSwitched: closePopup, failed: closePopup });
  builder
    .addCase(showFeedbackSent, (state) => {
      state.feedbackSent = true;
    })
    .addCase(feedbackFlagSet, (state, { value }) => {
      state.feedbackSent = value;
    });
});

export const getTabIndex = (state: AppState) => state.trainerActivity.tabIndex;
