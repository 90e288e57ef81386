import { createReducer } from '@reduxjs/toolkit';
import { type ActivityRecord, failureStatus, getGroupTrainingInfo } from '@/core/api';
import { defineRequest } from '@/core/store';
import type { AppState } from '../types';
import { loadingEvent } from './eventDetails';

type GroupEventDetailsState = {
  /** One booking per participant. */
  events: ActivityRecord[];
  groupStart: string | null;
};

const initialState: GroupEventDetailsState = { events: [], groupStart: null };

const loadingGroup = defineRequest<ActivityRecord[], { groupStart: string }>('LOAD_GROUP_EVENT_DETAILS').inPart(
  'groupEventDetails',
);

/** A group lesson is known by its start as a UTC date-time. */
export const getGroupEventDetails = (groupStart: string) =>
  loadingGroup.send(() => getGroupTrainingInfo(groupStart), { groupStart });

// A booking's date has milliseconds, a start that the app has worked out has none.
const isSameMoment = (start: string, other: string | null) => other !== null && Date.parse(start) === Date.parse(other);

/** Leaves the group in sight until it is known who has joined or left it. */
export const refreshGroupEventDetails = (groupStart: string) =>
  loadingGroup.refresh(() => getGroupTrainingInfo(groupStart), { groupStart });

export const groupEventDetails = createReducer(initialState, (builder) => {
  builder
    // One group's participants must not stand under another's heading.
    .addCase(loadingGroup.requested, (state, { groupStart }) =>
      isSameMoment(groupStart, state.groupStart) ? state : { events: [], groupStart },
    )
    .addCase(loadingGroup.succeeded, (state, { result }) => {
      state.events = result;
    })
    .addCase(loadingEvent.failed, (state, { id, error }) => {
      if (failureStatus(error) === 404) state.events = state.events.filter((booking) => booking.id !== id);
    });
});

export const getGroupEvents = (state: AppState) => state.groupEventDetails.events;
export const holdsGroup = (state: AppState, start: string) => isSameMoment(start, state.groupEventDetails.groupStart);
export const getTime = (state: AppState) => state.groupEventDetails.events[0]?.date;
