export type BookingType = 'traditional_training' | 'training' | 'feedback';
export type BookingStatus = 'pending' | 'accepted' | 'declined' | 'cancelled' | 'finished';

/** One rider's lesson, place in a group, or feedback on a video. The app calls it an activity. */
export interface Booking {
  id: string;
  type: BookingType;
  status: BookingStatus;
  /** The start, or the deadline of a feedback. */
  date: string;
  duration: number;
  createdAt: string;
  trainerId: string;
  riderId: string;
  horseId: string | null;
  riderMessage: string;
  trainerMessage: string;
  location: string;
  isGroupTraining: boolean;
  isReversedBooking: boolean;
  trainingSeriesId: string | null;
  feedback: string | null;
}

export interface BookingRecords {
  bookings: Booking[];
}
