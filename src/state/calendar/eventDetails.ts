import { createReducer } from '@reduxjs/toolkit';
import { type ActivityRecord, type ActivityType, failureStatus, getActivityByTypeAndId } from '@/core/api';
import { defineRequest, defineReset } from '@/core/store';
import { trackPart } from '../trackPart';
import type { AppState } from '../types';

type EventDetailsState = {
  loading: boolean;
  error: boolean;
  /** The booking that was removed, here or on another phone. */
  goneId: string | null;
  data: ActivityRecord | null;
};

const initialState: EventDetailsState = { loading: false, error: false, goneId: null, data: null };

const PART = 'eventDetails';

export const loadingEvent = defineRequest<ActivityRecord, { id: string }>('LOAD_EVENT_DETAILS').inPart(PART);

export const loadEventDetails = (type: ActivityType, id: string) =>
  loadingEvent.send(() => getActivityByTypeAndId(type, id, true), { id });

/** Leaves the booking in sight until it is known what the rider has changed. */
export const refreshEventDetails = (type: ActivityType, id: string) =>
  loadingEvent.refresh(() => getActivityByTypeAndId(type, id, true), { id });

export const resetEventDetails = defineReset('RESET_EVENT_DETAILS', PART);

export const eventDetails = createReducer(initialState, (builder) => {
  trackPart(builder, loadingEvent, (state) => state, {
    succeeded: (state, { result }) => {
      state.data = result;
    },
    failed: (state, { error, id }) => {
      state.goneId = failureStatus(error) === 404 ? id : null;
    },
  });
  builder.addCase(resetEventDetails.type, () => initialState);
});

export const getEventDetailsLoading = (state: AppState) => state.eventDetails.loading;
export const getEventDetailsError = (state: AppState) => state.eventDetails.error;
/** After a failed load: why. */
export const isBookingGone = (state: AppState, id: string) => state.eventDetails.goneId === id;
export const getEventDetailsData = (state: AppState) => state.eventDetails.data;
