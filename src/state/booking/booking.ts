import { createReducer } from '@reduxjs/toolkit';
import {
  type ApiResponse,
  type BookingRequest,
  type CalendarTimeSlot,
  createReversedBooking,
  type ReversedBookingRequest,
  setActivity,
} from '@/core/api';
import { defineAction, defineRequest } from '@/core/store';
import { errorText } from '../errorText';
import type { AppState } from '../types';

type BookingState = {
  loading: boolean;
  error: string | null;
  /** The calendar entries that a refused proposal collides with. */
  errorData: CalendarTimeSlot[] | null;
};

const initialState: BookingState = { loading: false, error: null, errorData: null };

export const bookingLesson = defineRequest<ApiResponse>('BOOKING');
const proposingLesson = defineRequest<ApiResponse>(
  'CREATE_REVERESED_BOOKING',
  'CREATE_REVERESED_BOOKING_SUCCESS',
  'CREATE_REVERESED_BOOKING_ERROR',
);

/** A rider's request for a lesson. */
export const activities = (request: BookingRequest) => bookingLesson.send(() => setActivity(request));
/** A trainer's proposal to one or more riders. */
export const sendReveresedBooking = (request: ReversedBookingRequest) =>
  proposingLesson.send(() => createReversedBooking(request));
export const suspendError = defineAction('BOOK/SUSPEND_ERROR');

const conflictsOf = (body: unknown): CalendarTimeSlot[] | null =>
  typeof body === 'object' && body !== null && 'data' in body && Array.isArray(body.data) ? body.data : null;

export const booking = createReducer(initialState, (builder) => {
  builder
    .addCase(bookingLesson.requested, () => ({ ...initialState, loading: true }))
    .addCase(bookingLesson.succeeded, () => initialState)
    .addCase(bookingLesson.failed, (_, { error }) => ({ ...initialState, error: errorText(error) }))
    .addCase(proposingLesson.requested, (state) => {
      state.loading = true;
      state.error = null;
    })
    .addCase(proposingLesson.succeeded, (state) => {
      state.loading = false;
      state.error = null;
    })
    .addCase(proposingLesson.failed, (_, { error }) => ({
      loading: false,
      // The proposal screen translates the code itself.
      error: errorText(error, { fallback: 'General.SERVER_ERROR' }),
      errorData: conflictsOf(error.response?.data),
    }))
    .addCase(suspendError, (state) => {
      state.error = null;
      state.errorData = null;
    });
});

export const getBookingRequest = (state: AppState) => state.booking;
