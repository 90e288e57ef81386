import type { TrainerRecord, UserProfile } from '@/core/api';
import type { Undescribed } from '@/navigator/paramShapes';

export type BookRouteParams = {
  Book: { trainer: TrainerRecord | UserProfile };
  BookDuration: { trainer: TrainerRecord | UserProfile };
  BookCalendar: Undescribed;
  BookConfirmation: Undescribed;
  BookReversed: Undescribed;
  Feedback: { trainer: TrainerRecord | UserProfile };
};
