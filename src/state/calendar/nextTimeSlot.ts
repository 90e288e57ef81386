import { createReducer } from '@reduxjs/toolkit';
import { getNearestTimeSlot, type NextTimeSlot } from '@/core/api';
import { defineRequest } from '@/core/store';
import type { AppState } from '../types';

const initialState: { nextTimeSlot: NextTimeSlot } = { nextTimeSlot: {} };

const loadingNextSlot = defineRequest<NextTimeSlot>('GET_NEXT_TIME_SLOT').inPart('nextTimeSlot');

export const getNextTimeSlot = () => loadingNextSlot.send(getNearestTimeSlot);

export const nextTimeSlot = createReducer(initialState, (builder) => {
  builder.addCase(loadingNextSlot.succeeded, (state, { result }) => {
    state.nextTimeSlot = result;
  });
});

const held = (state: AppState) => state.nextTimeSlot.nextTimeSlot;

export const getDate = (state: AppState) => held(state).date;
export const getBookedStartTime = (state: AppState) => held(state).bookedActivityTimes?.startTime;
export const getBookedEndTime = (state: AppState) => held(state).bookedActivityTimes?.endTime;
export const getNextFreeTimeSlotDate = (state: AppState) => held(state).nextAvailableTimeSlotDate;
export const getNextFreeTimeSlotStartTime = (state: AppState) => held(state).nextAvailableTimeSlotTime?.startTime;
export const getNextFreeTimeSlotEndTime = (state: AppState) => held(state).nextAvailableTimeSlotTime?.endTime;
