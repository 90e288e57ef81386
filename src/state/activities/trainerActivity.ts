import { createReducer } from '@reduxjs/toolkit';
import {
  type ActivityRecord,
  type ApiResponse,
  activityRequests,
  activityRequestsReversed,
  type CrmStudent,
  getActivity,
  getStudentById,
  sendFeedback,
} from '@/core/api';
import { apiRequest, defineAction, defineRequest } from '@/core/store';
import { errorText } from '../errorText';
import type { AppState } from '../types';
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

type TrainerActivity = ActivityList & {
  /** The popup that tells so shows until it is closed. */
  feedbackSent: boolean;
};

const initialState: TrainerActivity = { ...emptyList, feedbackSent: false };

const PART = 'trainerActivity';
const loading = defineRequest<ApiResponse<ActivityRecord[]>>(
  'LOAD_TRAINER_ACTIVITIES',
  'LOAD_TRAINER_ACTIVITIES_SUCCESS',
  'LOAD_TRAINER_ACTIVITIES_ERROR',
);
const loadingMore = defineRequest<ApiResponse<ActivityRecord[]>>(
  'LOAD_TRAINER_ACTIVITIES_MORE',
  'LOAD_TRAINER_ACTIVITIES_MORE_SUCCESS',
  'LOAD_TRAINER_ACTIVITIES_MORE_ERROR',
);
const removing = defineRequest<ApiResponse, { activityId: string }>(
  'DELETE_TRAINER_ACTIVITY',
  'DELETE_TRAINER_ACTIVITY_SUCCESS',
  'DELETE_TRAINER_ACTIVITY_FAILED',
);
const tabSwitched = defineAction<{ tabIndex: number }>('Activities/Trainer/ACTIVITY_TAB_INDEX');
const feedbackArrived = defineAction('SEND_FEEDBACK');
const feedbackFlagSet = defineAction<{ value: boolean }>('FEEDBACK_SENT_FLAG');

const firstPage = pageLoader(loading, PART);
const nextPage = pageLoader(loadingMore, PART);
const upcoming: typeof activityRequests = (filters, skip, count) => getActivity(filters, skip, count, true);

export const loadUpcomingActivities = firstPage(upcoming);
export const loadUpcomingActivitiesMore = nextPage(upcoming);
export const loadRequests = firstPage(activityRequests);
export const loadRequestsMore = nextPage(activityRequests);
export const loadBookingProposals = firstPage(activityRequestsReversed);
export const loadBookingProposalsMore = nextPage(activityRequestsReversed);
export const switchTab = (tabIndex: number) => tabSwitched({ tabIndex });
export const deleteActivity = remover(removing);
/** The trainer's dashboard keeps the student. */
export const loadStudentById = (riderId: string) =>
  apiRequest<CrmStudent>(['LOADING_STUDENT_BY_ID'], () => getStudentById(riderId));
export const saveAndSendFeedback = ({ type, id }: ActivityRecord, feedback: string, audioIncluded: boolean) =>
  apiRequest([feedbackArrived.type], () => sendFeedback(type, id, feedback, audioIncluded));
export const closeFeedbackSent = () => feedbackFlagSet({ value: false });

export const trainerActivity = createReducer(initialState, (builder) => {
  builder
    .addCase(tabSwitched, (_, { tabIndex }) => ({ ...initialState, tabIndex }))
    .addCase(loading.requested, ({ tabIndex, feedbackSent }) => ({
      ...initialState,
      loading: true,
      tabIndex,
      feedbackSent,
    }))
    .addCase(loading.succeeded, showFirstPage)
    .addCase(loading.failed, (_, { error }) => ({ ...initialState, error: errorText(error) }))
    .addCase(loadingMore.requested, startNextPage)
    .addCase(loadingMore.succeeded, appendPage)
    .addCase(loadingMore.failed, endNextPage)
    .addCase(removing.requested, takeRowOut)
    .addCase(removing.succeeded, forgetRow)
    .addCase(removing.failed, putRowBack)
    .addCase(feedbackArrived, (state) => {
      state.feedbackSent = true;
    })
    .addCase(feedbackFlagSet, (state, { value }) => {
      state.feedbackSent = value;
    });
});

export const getTabIndex = (state: AppState) => state.trainerActivity.tabIndex;
