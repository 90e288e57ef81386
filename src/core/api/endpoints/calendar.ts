import { timeZoneName } from '@/core/i18n/locale';
import { getJson, postJson, putJson, remove } from '../client';
import { path } from '../query';
import type {
  ActivityType,
  CalendarAnswer,
  CalendarTimeSlot,
  ConflictResolutionMode,
  NextTimeSlot,
  RiderDaySchedule,
  SlotAvailability,
  StoredTimeSlot,
  TimeSlotRemoval,
  TimeSlotRequest,
  TimeSlotScope,
  TimeSlotUpdate,
} from '../records';

export const getTrainerCalendar = (startDate: string, endDate: string) =>
  getJson<CalendarAnswer>(path`/Calendar/trainer/${startDate}/${endDate}`, { timeZoneName });

export const getRiderCalendar = (
  startDate: string,
  endDate: string,
  trainerId: string,
  bookingType: ActivityType,
  duration: number,
) =>
  getJson<CalendarAnswer>(path`/Calendar/rider/${startDate}/${endDate}/${trainerId}/${bookingType}/${duration}`, {
    timeZoneName,
  });

export const getDayScheduleForRider = async (
  date: string,
  trainerId: string,
  activityType: ActivityType,
  duration: number,
): Promise<RiderDaySchedule> => ({
  timeSlots: await getJson<CalendarTimeSlot[]>(
    path`/Calendar/${date}/slots/${trainerId}/${activityType}/${duration}?timeZoneName=${timeZoneName}`,
  ),
  isRider: true,
});

/** Resolves with the new time slot's id. */
export const createTimeSlot = ({ timeSlot, repeaterSettings }: TimeSlotRequest, mode: ConflictResolutionMode) =>
  postJson<string>(path`/TimeSlots/${mode}`, { timeSlot, repeaterSettings });

export const getTimeSlotById = (id: string) => getJson<StoredTimeSlot>(path`/TimeSlots/${id}`);

/** Resolves with the id of the time slot that now holds the change. */
export const updateTimeSlot = (
  { id, timeSlot, repeaterSettings }: TimeSlotUpdate,
  isSingle: boolean,
  mode: ConflictResolutionMode,
) => putJson<string>(path`/TimeSlots/${isSingle ? 'single' : 'series'}/${mode}`, { id, timeSlot, repeaterSettings });

export const deleteTimeSlotById = (request: TimeSlotRemoval, scope: TimeSlotScope, mode: ConflictResolutionMode) =>
  remove(path`/TimeSlots/${scope}/${mode}`, request);

export const getNearestTimeSlot = () => getJson<NextTimeSlot>(path`/TimeSlots/nearest?timeZoneName=${timeZoneName}`);

export const getCheckIfMatchingAvailableSlotExists = (
  trainerId: string,
  trainingType: ActivityType,
  duration: number,
) => getJson<SlotAvailability>(path`/TimeSlots/check-booking/${trainerId}`, { trainingType, duration, timeZoneName });
