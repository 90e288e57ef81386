import dayjs, { type Dayjs } from 'dayjs';
import type { Form } from '@/components/inputs/form';
import { allDaysOfWeek } from '@/components/recurrence/WeekRecurrency';
import type { ActivityType, DayOfWeek, ParticipantType, RepeaterSettings, TimeSlotRequest } from '@/core/api';
import {
  DIGITAL_TRAINING_TYPE,
  INDIVIDUAL_TRAINING,
  REPEAT_WEEKLY,
  TerminalPeriodType,
  TRADITIONAL_TRAINING_TYPE,
} from '@/core/calendarConstants';
import {
  addDays,
  type DayKey,
  dateToYyyyMmDd,
  getToday,
  getUtcDateTime,
  getUtcTimeBackEndForrmated,
} from '@/core/format';
import { timeZoneName } from '@/core/i18n';
import type { EditedTimeSlot } from '@/state/calendar';
import {
  getTimeSlotAvailableEndTime,
  getTimeSlotAvailableStartTime,
  getTimeSlotUnavailableEndTime,
  getTimeSlotUnavailableStartTime,
} from '../slotTimes';

export type Time = { hour: number; minute: number };

/** All absent in a slot that was saved without repetition. Numbers are texts once they have been typed. */
export type RepeatValues = {
  enabled?: boolean;
  currentTimeIntervalValue?: RepeaterSettings['timeInterval'];
  recurrency?: RepeaterSettings['recurrency'];
  interval?: number | string;
  reps?: number | string;
  dayWeekArray?: DayOfWeek[];
  endDate?: DayKey;
};

export type TrainingTypeValues = {
  trainingTypes: ActivityType[];
  participantType: ParticipantType;
  maxParticipant: number | string;
};

/** Days and times are the device's. */
export type TimeSlotFormValues = RepeatValues &
  TrainingTypeValues & {
    date: DayKey;
    startTimeAvailable: Time;
    endTimeAvailable: Time;
    startTimeUnavailable: Time | null;
    endTimeUnavailable: Time | null;
    location?: string;
    message?: string;
    available: boolean;
    parentId: string | null;
  };

export type TimeSlotForm = Form<TimeSlotFormValues>;

export const timeSlotDefaults = (selectedDate: DayKey, location: string): TimeSlotFormValues => {
  const date = selectedDate > getToday() ? selectedDate : getToday();
  const hour = new Date().getHours();
  return {
    date,
    startTimeAvailable: { hour, minute: 0 },
    endTimeAvailable: { hour: hour + 1, minute: 0 },
    startTimeUnavailable: null,
    endTimeUnavailable: null,
    trainingTypes: [TRADITIONAL_TRAINING_TYPE, DIGITAL_TRAINING_TYPE],
    participantType: INDIVIDUAL_TRAINING,
    maxParticipant: 1,
    location,
    available: true,
    parentId: null,
    enabled: false,
    currentTimeIntervalValue: REPEAT_WEEKLY,
    recurrency: TerminalPeriodType.UNTIL_DATE.id,
    interval: 1,
    reps: 1,
    dayWeekArray: allDaysOfWeek,
    endDate: addDays(date, 1),
  };
};

/** A series keeps its end, unless that would come before its beginning. */
export const withDate = (values: TimeSlotFormValues, date: DayKey): TimeSlotFormValues => ({
  ...values,
  date,
  endDate: values.endDate && values.endDate > date ? values.endDate : addDays(date, 1),
});

const MIDNIGHT: Time = { hour: 0, minute: 0 };

/** A slot that ends at midnight ends with its day, not before it. */
export const asEnd = (time: Time): Time => (time.hour === 0 && time.minute === 0 ? { hour: 24, minute: 0 } : time);

/** On the clock of the slot's day, which runs on after midnight: a slot that was laid out elsewhere may end there. */
const timeOn = (date: DayKey, moment: Dayjs | undefined) =>
  moment ? { hour: moment.hour() + (dateToYyyyMmDd(moment) > date ? 24 : 0), minute: moment.minute() } : null;

const repeatValuesOf = (settings: RepeaterSettings): RepeatValues => ({
  enabled: true,
  currentTimeIntervalValue: settings.timeInterval,
  recurrency: settings.recurrency,
  interval: settings.interval,
  reps: settings.reps,
  dayWeekArray: allDaysOfWeek.filter((day) => settings.weekDays?.includes(day)),
  endDate: settings.endDate ? dateToYyyyMmDd(dayjs.utc(settings.endDate).local()) : undefined,
});

export const valuesOfSlot = (slot: EditedTimeSlot, settings: RepeaterSettings, date: DayKey): TimeSlotFormValues => ({
  date,
  startTimeAvailable: timeOn(date, getTimeSlotAvailableStartTime(slot)) ?? MIDNIGHT,
  endTimeAvailable: timeOn(date, getTimeSlotAvailableEndTime(slot)) ?? MIDNIGHT,
  startTimeUnavailable: timeOn(date, getTimeSlotUnavailableStartTime(slot)),
  endTimeUnavailable: timeOn(date, getTimeSlotUnavailableEndTime(slot)),
  trainingTypes: slot.trainingTypes,
  participantType: slot.participantType ?? INDIVIDUAL_TRAINING,
  maxParticipant: slot.maxParticipant ?? 1,
  location: slot.location ?? undefined,
  message: slot.message ?? undefined,
  available: slot.available,
  parentId: slot.parentId ?? null,
  ...(settings.enabled && repeatValuesOf(settings)),
});

const clockText = ({ hour, minute }: Time) => [hour, minute, 0].map((part) => String(part).padStart(2, '0')).join(':');

/** What is no count can stand only in a field that the chosen repetition doesn't use. */
const countOf = (value: number | string | undefined) => {
  if (value === undefined) return undefined;
  return Number.isInteger(Number(value)) && Number(value) > 0 ? Number(value) : 1;
};

/** The server tells null from absent: only the break and the parent are sent as null. */
export const toTimeSlotRequest = (values: TimeSlotFormValues, trainerId: string): TimeSlotRequest => {
  const start = clockText(values.startTimeAvailable);
  const utcTime = (time: Time) => getUtcTimeBackEndForrmated(values.date, clockText(time)) ?? '';
  return {
    timeSlot: {
      trainerId,
      date: getUtcDateTime(values.date, start),
      startTimeAvailable: utcTime(values.startTimeAvailable),
      endTimeAvailable: utcTime(values.endTimeAvailable),
      endTimeUnavailable: values.endTimeUnavailable && utcTime(values.endTimeUnavailable),
      startTimeUnavailable: values.startTimeUnavailable && utcTime(values.startTimeUnavailable),
      trainingTypes: values.trainingTypes,
      location: values.location,
      available: values.available,
      parentId: values.parentId,
      trainerTimeZoneName: timeZoneName,
      participantType: values.participantType,
      maxParticipant: Number(values.maxParticipant),
      message: values.message,
    },
    repeaterSettings: {
      enabled: values.enabled,
      timeInterval: values.currentTimeIntervalValue,
      recurrency: values.recurrency,
      interval: countOf(values.interval),
      reps: countOf(values.reps),
      weekDays: values.dayWeekArray,
      endDate: getUtcDateTime(values.endDate ?? getToday(), start),
    },
  };
};
