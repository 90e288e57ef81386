/*
 * Completes a booking with defaults, which the given fields override; a reversed booking starts
 * out one-sided unless `isOneSided` is given too.
 */
import { randomUUID } from 'node:crypto';
import type { Booking } from './records';

export type BookingFields = Pick<Booking, 'type' | 'date' | 'duration' | 'trainerId' | 'riderId'> & Partial<Booking>;

export const newBooking = (fields: BookingFields): Booking => ({
  id: randomUUID(),
  status: 'pending',
  createdAt: new Date().toISOString(),
  horseId: null,
  riderMessage: '',
  trainerMessage: '',
  location: '',
  isGroupTraining: false,
  isReversedBooking: false,
  isOneSided: fields.isReversedBooking ?? false,
  trainingSeriesId: null,
  feedback: null,
  ...fields,
});
