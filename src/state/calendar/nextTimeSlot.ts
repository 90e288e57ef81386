import { createReducer } from '@reduxjs/toolkit';
import { getNearestTimeSlot, type NextTimeSlot } from '@/core/api';
import { defineRequest } from '@/core/store';
import { trackRequest } from '../trackRequest';
import type { AppState } from '../types';

type State = { nextTimeSlot: NextTimeSlot; isAnswered: boolean };

const initialState: State = { nextTimeSlot: {}, isAnswered: false };

const loadingNextSlot = defineRequest<NextTimeSlot>('GET_NEXT_TIME_SLOT').inPart('nextTimeSlot');

export const getNextTimeSlot = () => loadingNextSlot.send(getNearestTimeSlot);

export const nextTimeSlot = createReducer(initialState, (builder) => {
  trackRequest(builder, loadingNextSlot, {
    succeeded: (state, { result }) => {
      state.nextTimeSlot = result;
      state.isAnswered = true;
    },
    failed: (state) => {
      state.isAnswered = true;
    },
  });
});

const held = (state: AppState) => state.nextTimeSlot.nextTimeSlot;

/** Until then nobody knows whether there are any slots. */
export const isNextTimeSlotAnswered = (state: AppState) => state.nextTimeSlot.isAnswered;

export const getDate = (state: AppState) => held(state).date;
export const getBookedStartTime = (state: AppState) => held(state).bookedActivityTimes?.startTime;
export const getBookedEndTime = (state: AppState) => held(state).bookedActivityTimes?.endTime;
export const getNextFreeTimeSlotDate = (state: AppState) => held(state).nextAvailableTimeSlotDate;
export const getNextFreeTimeSlotStartTime = (state: AppState) => held(state).nextAvailableTimeSlotTime?.startTime;
export const getNextFreeTimeSlotEndTime = (state: AppState) => held(state).nextAvailableTimeSlotTime?.endTime;
