import type { PaymentStatus } from './invoices';
import type { PhotoAltSizes } from './photos';

export const ActivityType = {
  TRADITIONAL_TRAINING: 'traditional_training',
  DIGITAL_TRAINING: 'training',
  FEEDBACK: 'feedback',
} as const;
export type ActivityType = (typeof ActivityType)[keyof typeof ActivityType];

export const ActivityStatus = {
  PENDING: 'pending',
  ACCEPTED: 'accepted',
  DECLINED: 'declined',
  CANCELLED: 'cancelled',
  FINISHED: 'finished',
} as const;
export type ActivityStatus = (typeof ActivityStatus)[keyof typeof ActivityStatus];

/** One booking between a trainer and a rider. */
export type ActivityRecord = {
  id: string;
  type: ActivityType;
  status: ActivityStatus;
  /** Start in UTC; for video feedback the deadline. */
  date: string;
  duration: number;
  trainerId: string;
  trainerName: string;
  trainerPhoto?: string;
  trainerEmail?: string;
  trainerPhone?: string;
  riderId: string;
  riderName: string;
  riderPhoto?: string;
  riderEmail?: string;
  riderPhone?: string;
  riderMessage?: string;
  trainerMessage?: string;
  location?: string;
  horseName?: string;
  horsePhotoAltSizes?: PhotoAltSizes;
  isGroupTraining: boolean;
  /** True for a trainer's proposal, false for a rider's request. */
  isReversedBooking: boolean;
  trainingSeriesId?: string;
  sessionId: string;
  hasInvoice: boolean;
  invoiceStatus?: PaymentStatus;
  riderHasPaymentMethod: boolean;
  canObtainAudioFeedback: boolean;
  feedback?: string | null;
  video?: string;
  /** "html" when the video is a web page instead of a playable file. */
  videoPlaybackHint?: string;
  feedbackVideo?: string;
};

export type ActivityListFilters = {
  filtersByStatus?: ActivityStatus[];
  filtersByType?: ActivityType[];
};

type BookingRequestBase = {
  trainerId: string;
  date: string;
  riderMessage: string;
  riderPhone: string;
  riderEmail: string;
  horseId: string | null;
};

export type LessonBookingRequest = BookingRequestBase & {
  type: ActivityType;
  duration: number;
  location: string;
  isGroupTraining: boolean;
  isTimeSlotExists: boolean;
};

/** The rider's video is either a link or a file uploaded before. */
export type FeedbackBookingRequest = BookingRequestBase & {
  type: typeof ActivityType.FEEDBACK;
  video?: string;
  uploadedVideoId?: string;
  uploadedVideoMimeType?: string;
};

export type BookingRequest = LessonBookingRequest | FeedbackBookingRequest;

/** A trainer's proposal to one or more riders. */
export type ReversedBookingRequest = {
  firstBooking: string;
  type: ActivityType;
  duration?: number;
  ridersIds: string[];
  lastBooking: string | null;
  repeatSettings: 'every_week' | 'every_other_week' | null;
  autoAccept: boolean;
  message: string;
  shouldResolveTimeSlotConflicts: boolean;
};

export type ActivityChanges = { date: string; duration: number; message: string };

export type BulkOperation = 'accept' | 'decline' | 'cancel';

export type BulkOperationSearch = { operation: BulkOperation; otherUserId: string; since: string };

export type BulkOperationCandidates = { activities: Pick<ActivityRecord, 'id'>[] };

type BulkOperationRequest = { activitiesIds: string[]; silenceNotifications: boolean };

export type BulkAcceptRequest = BulkOperationRequest & {
  acceptMessage: string;
  horseId?: string | null;
  location?: string;
};

export type BulkDeclineRequest = BulkOperationRequest & { declineMessage: string };

export type BulkCancelRequest = BulkOperationRequest & { cancelMessage: string };

export type FeedbackVideoUpload = { uploadUrl: string; uploadedVideoId: string };

export type FeedbackAudioUpload = { uploadUrl: string };
