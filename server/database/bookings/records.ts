import type { RepeatRule } from '../repeatedDays';

export type LessonType = 'traditional_training' | 'training';
export type BookingType = LessonType | 'feedback';
type BookingStatus = 'pending' | 'accepted' | 'declined' | 'cancelled' | 'finished';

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
  /** The trainer's proposal, even a confirmed one, as long as the rider hasn't accepted it. */
  isOneSided: boolean;
  trainingSeriesId: string | null;
  feedback: string | null;
  /** How the rider wants to be reached about this booking; without them the profile's hold. */
  riderPhone?: string;
  riderEmail?: string;
  /** A path of this server, or the link that the rider gave. */
  video?: string;
  /** Where the trainer's spoken feedback was last to be uploaded. */
  voicePath?: string;
  feedbackVideo?: string;
}

export interface Repetition extends RepeatRule {
  /** In the trainer's time zone; null when the series ends after a number of times. */
  lastDay: string | null;
}

/** One occurrence. Its bookings are the trainer's lessons that overlap it. */
export interface TimeSlot {
  id: string;
  trainerId: string;
  start: string;
  end: string;
  pause: { start: string; end: string } | null;
  trainingTypes: LessonType[];
  location: string;
  message: string;
  available: boolean;
  participantType: 'individual' | 'group';
  maxParticipant: number;
  timeZone: string;
  series: { id: string; repetition: Repetition } | null;
}

interface FeedbackUpload {
  id: string;
  riderId: string;
  filePath: string;
}

export interface BookingRecords {
  bookings: Booking[];
  timeSlots: TimeSlot[];
  /** Videos that a rider was given a storage link for, until a request for feedback names them. */
  feedbackUploads: FeedbackUpload[];
}
