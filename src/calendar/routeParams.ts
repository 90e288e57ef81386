import type { ActivityType } from '@/core/api';
import type { TimeSlotSuccess } from './TimeSlotService';

export type TimeSlotEdit = {
  id: string;
  isEdit: true;
  /** Only this occurrence, not its series; true when absent. */
  isSingle?: boolean;
  /** Called once the form has closed. */
  onEdited(result: TimeSlotSuccess): void;
};

/** `routeName` is the back text of the opened screen's header. */
export type CalendarRouteParams = {
  Calendar: undefined;
  NewTimeSlot: { routeName?: string; isEdit?: false } | TimeSlotEdit | undefined;
  EventDetails: {
    id: string;
    timeSlotId?: string;
    trainingType?: ActivityType;
    routeName?: string;
    isReversedBooking?: boolean;
  };
  GroupEventDetails: {
    id: string;
    timeSlotId?: string;
    trainingType: ActivityType[];
    /** On the calendar's selected day, in the device's zone. */
    startTime: string;
    maxParticipant?: number;
    routeName?: string;
  };
  TimeSlotDetails: { id: string; routeName?: string };
};
