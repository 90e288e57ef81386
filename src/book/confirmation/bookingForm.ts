import dayjs from 'dayjs';
import type { ActivityType, LessonBookingRequest, ParticipantType } from '@/core/api';
import { GROUP_TRAINING, INDIVIDUAL_TRAINING } from '@/core/calendarConstants';
import { type DayKey, dateToYyyyMmDd, formatTimeMomentForBackend, getDateTime, type TimeOfDay } from '@/core/format';
import { mixed, object, phoneValidator, string } from '@/core/forms';
import { isPartnerExpert } from '@/state/activities';
import { getBookingInformation, getSelectedDate } from '@/state/calendar';
import { getRiderProfileLocation, getUserEmail, getUserPhone } from '@/state/profile';
import type { AppState } from '@/state/types';
import type { HorseChoice } from '../RiderHorseField';

/** What the earlier steps have settled. */
export type ChosenLesson = {
  trainerId: string;
  trainerName: string;
  slotType: ActivityType;
  slotDuration: number;
  participantType: ParticipantType;
  maxParticipant: number;
  freeText: string;
  isTimeSlotBooking: boolean;
};

export type BookingValues = {
  bookDate: DayKey;
  bookStartTime: TimeOfDay;
  location: string;
  message: string;
  horseId: HorseChoice;
  phone: string;
  email: string;
};

export type BookingDraft = { lesson: ChosenLesson; initialValues: BookingValues };

const firstStart = (state: AppState, isTimeSlotBooking: boolean) => {
  const { selectedStartTime } = getBookingInformation(state);
  // The slot's own day: the calendar may have been emptied or turned since the slot was chosen.
  const slotStart = isTimeSlotBooking && selectedStartTime ? dayjs(selectedStartTime) : undefined;
  const start = slotStart ?? dayjs();
  const selectedDay = getSelectedDate(state);
  return {
    bookDate: !slotStart && start.isBefore(selectedDay) ? selectedDay : dateToYyyyMmDd(start),
    bookStartTime: { hour: start.hour(), minute: start.minute() },
  };
};

/** Nothing when no step has stored a booking. */
export const readBookingDraft = (state: AppState, isTimeSlotBooking: boolean): BookingDraft | undefined => {
  const { bookingParameters, participantType, maxParticipant, freeText, location } = getBookingInformation(state);
  const type = bookingParameters?.riderBookingType.bookingType;
  const duration = bookingParameters?.riderBookingDuration.bookingDuration;
  if (!type || !duration) return undefined;
  const slotLocation = isPartnerExpert(type.trainerId) ? getRiderProfileLocation() : location;
  return {
    lesson: {
      trainerId: type.trainerId,
      trainerName: type.trainerName,
      slotType: type.bookingType,
      slotDuration: duration.bookingDuration,
      participantType: participantType ?? INDIVIDUAL_TRAINING,
      maxParticipant: maxParticipant ?? 1,
      freeText: freeText ?? '',
      isTimeSlotBooking,
    },
    initialValues: {
      ...firstStart(state, isTimeSlotBooking),
      location: (isTimeSlotBooking && slotLocation) || '',
      message: '',
      horseId: undefined,
      phone: getUserPhone(state) ?? '',
      email: getUserEmail(state) ?? '',
    },
  };
};

export const bookingSchema = object({
  bookDate: string().required('General.REQUIRED_FIELD'),
  bookStartTime: mixed().required('General.REQUIRED_FIELD'),
  email: string().email('Registration.INCORRECT_EMAIL').required('General.EMPTY_EMAIL'),
  phone: phoneValidator.trim().required('Registration.EMPTY_PHONE_NUMBER'),
});

/** The partner's expert needs to know where the customer is. */
export const meetingSchema = bookingSchema.shape({ location: string().trim().required('General.REQUIRED_FIELD') });

export const startOf = ({ bookDate, bookStartTime }: Pick<BookingValues, 'bookDate' | 'bookStartTime'>) =>
  getDateTime(bookDate, formatTimeMomentForBackend(bookStartTime));

export const toBookingRequest = (lesson: ChosenLesson, values: BookingValues): LessonBookingRequest => ({
  trainerId: lesson.trainerId,
  date: startOf(values).toISOString(),
  type: lesson.slotType,
  duration: lesson.slotDuration,
  riderMessage: values.message,
  // With the keyboard open, a press on Confirm leaves no field, and so trims none.
  location: values.location.trim(),
  isGroupTraining: lesson.participantType === GROUP_TRAINING,
  isTimeSlotExists: lesson.isTimeSlotBooking,
  horseId: values.horseId ?? null,
  riderPhone: values.phone.trim(),
  riderEmail: values.email,
});
