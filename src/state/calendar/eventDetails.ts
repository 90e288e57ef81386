import { createReducer } from '@reduxjs/toolkit';
import { type ActivityRecord, type ActivityType, getActivityByTypeAndId } from '@/core/api';
import { defineRequest, defineReset } from '@/core/store';
import { trackPart } from '../trackPart';
import type { AppState } from '../types';

type EventDetailsState = { loading: boolean; error: boolean; data: ActivityRecord | null };

const initialState: EventDetailsState = { loading: false, error: false, data: null };

const PART = 'eventDetails';

const loadingEvent = defineRequest<ActivityRecord>('LOAD_EVENT_DETAILS').inPart(PART);

export const loadEventDetails = (type: ActivityType, id: string) =>
  loadingEvent.send(() => getActivityByTypeAndId(type, id, true));

export const resetEventDetails = defineReset('RESET_EVENT_DETAILS', PART);

export const eventDetails = createReducer(initialState, (builder) => {
  trackPart(builder, loadingEvent, (state) => state, {
    succeeded: (state, { result }) => {
      state.data = result;
    },
  });
  builder.addCase(resetEventDetails.type, () => initialState);
});

export const getEventDetailsLoading = (state: AppState) => state.eventDetails.loading;
export const getEventDetailsError = (state: AppState) => state.eventDetails.error;
export const getEventDetailsData = (state: AppState) => state.eventDetails.data;
