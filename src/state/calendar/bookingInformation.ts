import type { ParticipantType } from '@/core/api';
import type { BookingDurationSelection, BookingTypeSelection } from '../booking';

/** The booking that a rider is making, from the chosen slot to its confirmation. */
export type BookingInformation = {
  bookingParameters: {
    riderBookingType: { bookingType: BookingTypeSelection | null };
    riderBookingDuration: { bookingDuration: BookingDurationSelection | null };
  };
  participantType: ParticipantType;
  maxParticipant: number;
  /** The slot's start in local time; absent when the rider proposes one. */
  selectedStartTime?: string;
  location?: string;
  /** The slot's message to riders. */
  freeText?: string;
  startTime?: string;
};
