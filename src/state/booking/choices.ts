import { createReducer } from '@reduxjs/toolkit';
import type { ActivityType } from '@/core/api';
import { defineAction } from '@/core/store';

export type BookingTypeSelection = { trainerId: string; trainerName: string; bookingType: ActivityType };
/** In minutes. */
export type BookingDurationSelection = { bookingDuration: number };

type TypeChoice = { bookingType: BookingTypeSelection | null };
type DurationChoice = { bookingDuration: BookingDurationSelection | null };

const typeSelected = defineAction<{ bookingType: BookingTypeSelection }>('BOOKING_TYPE_SELECTED');
const durationSelected = defineAction<{ bookingDuration: BookingDurationSelection }>('BOOKING_DURATION_SELECTED');

export const selectBookingType = (bookingType: BookingTypeSelection) => typeSelected({ bookingType });
export const selectBookingDuration = (bookingDuration: BookingDurationSelection) =>
  durationSelected({ bookingDuration });

const noType: TypeChoice = { bookingType: null };
export const riderBookingType = createReducer(noType, (builder) => {
  builder.addCase(typeSelected, (_, { bookingType }) => ({ bookingType }));
});

const noDuration: DurationChoice = { bookingDuration: null };
export const riderBookingDuration = createReducer(noDuration, (builder) => {
  builder.addCase(durationSelected, (_, { bookingDuration }) => ({ bookingDuration }));
});
