import type { FoundUser, TrainerRecord, UserProfile } from '@/core/api';
import type { DayKey } from '@/core/format';

export type BookRouteParams = {
  Book: { trainer: TrainerRecord | UserProfile };
  BookDuration: { trainer: TrainerRecord | UserProfile };
  BookCalendar: undefined;
  /** Whoever opens it has stored the booking information before. */
  BookConfirmation: {
    parentScreen: 'BookDuration' | 'Calendar' | 'QuickBook';
    /** False when the rider chooses the time here. */
    isTimeSlotBooking?: boolean;
    routeName?: string;
    id?: string;
  };
  BookReversed: { date?: DayKey; rider?: FoundUser } | undefined;
  Feedback: { trainer: TrainerRecord | UserProfile };
};
