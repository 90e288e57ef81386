import type { ActivityType } from '@/core/api';
import type { Undescribed } from '@/navigator/paramShapes';

/** `routeName` is the back text of the opened screen's header. */
export type CalendarRouteParams = {
  Calendar: undefined;
  NewTimeSlot: Undescribed;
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
