import type { ActivityType } from './activities';

export type SlotStatus = 'Empty' | 'Pending' | 'Booked' | 'Blocked';

export type ParticipantType = 'individual' | 'group';

/** One entry of a calendar day: a free or blocked time slot, or a booking. */
export type CalendarTimeSlot = {
  /** The time slot's id when the entry is empty or blocked, else the booking's. */
  id: string;
  timeSlotId?: string;
  date: string;
  /** "HH:mm:ss" in device time; in conflict lists in UTC. */
  startTime: string;
  slotDuration: number;
  slotStatus: SlotStatus;
  trainingTypes: ActivityType[];
  participantType: ParticipantType;
  participants?: number;
  maxParticipant?: number;
  message?: string;
  location?: string;
  riderName?: string;
  isReversedBooking?: boolean;
};

/** A video feedback on the day it is due. */
export type CalendarDeadline = {
  id: string;
  riderName: string;
  message?: string;
  canObtainAudioFeedback: boolean;
};

export type CalendarMarkingType = 'PENDING' | 'BOOKED' | 'EMPTY' | 'DEADLINE';

export type CalendarDay = {
  date: string;
  events: CalendarTimeSlot[];
  /** Only in the calendar of a trainer. */
  deadlines?: CalendarDeadline[] | null;
  markingTypes: CalendarMarkingType[];
};

export type CalendarAnswer = { days: CalendarDay[] };

export type RiderDaySchedule = { timeSlots: CalendarTimeSlot[]; isRider: true };

/** Times are UTC times of day, "HH:mm". */
export type TimeSlot = {
  trainerId: string;
  date: string;
  startTimeAvailable: string;
  endTimeAvailable: string;
  endTimeUnavailable: string | null;
  startTimeUnavailable: string | null;
  trainingTypes: ActivityType[];
  location?: string;
  available: boolean;
  parentId: string | null;
  trainerTimeZoneName: string;
  participantType: ParticipantType;
  maxParticipant: number;
  message?: string;
};

export type RepeaterSettings = {
  enabled?: boolean;
  timeInterval?: 'REPEAT_WEEKLY' | 'REPEAT_MONTHLY';
  recurrency?: 'SEVERAL_TIMES' | 'UNTIL_DATE';
  interval?: number;
  reps?: number;
  weekDays?: string[] | null;
  endDate?: string;
};

export type TimeSlotRequest = { timeSlot: TimeSlot; repeaterSettings: RepeaterSettings };

export type StoredTimeSlot = TimeSlotRequest & { id: string };

export type TimeSlotUpdate = { id: string; timeSlot: TimeSlot; repeaterSettings?: RepeaterSettings };

/** The server reads "timeslot" in lower case here. */
export type TimeSlotRemoval = { id: string; timeslot: { trainerId: string; date: string } };

export type TimeSlotScope = 'single' | 'series';

/** How a write treats bookings in its way; "update_only_empty_slots" holds for series only. */
export type ConflictResolutionMode = 'conflict_validation' | 'cancel_conflict_bookings' | 'update_only_empty_slots';

type TimeSpanOfDay = { startTime: string; endTime: string };

/** A trainer without anything to show gets no `date`. */
export type NextTimeSlot = {
  date?: string;
  bookedActivityTimes?: TimeSpanOfDay | null;
  nextAvailableTimeSlotDate?: string;
  nextAvailableTimeSlotTime?: TimeSpanOfDay | null;
};

export type SlotAvailability = { anySlotExists: boolean; matchingSlotExists: boolean };
