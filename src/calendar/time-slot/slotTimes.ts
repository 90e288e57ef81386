import type { Dayjs } from 'dayjs';
import { getLocalDateFromUtcDateAndTime, getLocalTime } from '@/core/format';
import type { EditedTimeSlot } from '@/state/calendar';

export const getTimeSlotAvailableStartTime = ({ date, startTimeAvailable }: EditedTimeSlot) =>
  getLocalTime(date, startTimeAvailable);

/** All times stand beside the UTC day of the start: one that seems not to come after it lies past midnight of UTC. */
const afterStart =
  (field: 'endTimeAvailable' | 'startTimeUnavailable' | 'endTimeUnavailable') =>
  (slot: EditedTimeSlot): Dayjs | undefined => {
    const time = getLocalTime(slot.date, slot[field]);
    return time && !time.isAfter(getTimeSlotAvailableStartTime(slot)) ? time.add(24, 'hour') : time;
  };

export const getTimeSlotAvailableEndTime = afterStart('endTimeAvailable');
export const getTimeSlotUnavailableStartTime = afterStart('startTimeUnavailable');
export const getTimeSlotUnavailableEndTime = afterStart('endTimeUnavailable');

/** The day on this device on which the slot starts. */
export const getTimeSlotDate = ({ date, startTimeAvailable }: EditedTimeSlot) =>
  startTimeAvailable ? getLocalDateFromUtcDateAndTime(date, startTimeAvailable) : undefined;
