import type { Undescribed } from '@/navigator/paramShapes';

export type CalendarRouteParams = {
  Calendar: undefined;
  NewTimeSlot: Undescribed;
  EventDetails: Undescribed;
  GroupEventDetails: Undescribed;
  TimeSlotDetails: { id: string };
};
