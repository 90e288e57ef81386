import { createReducer } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { dequal } from 'dequal';
import {
  type ActivityType,
  type CalendarAnswer,
  type CalendarDay,
  type CalendarDeadline,
  type CalendarTimeSlot,
  getRiderCalendar,
  getTrainerCalendar,
} from '@/core/api';
import { dateToYyyyMmDd } from '@/core/format';
import { defineAction, defineRequest, defineReset } from '@/core/store';
import { invalidateActivities } from '../activities/activity';
import { bookingLesson } from '../booking/booking';
import { errorText } from '../errorText';
import { trackRequest } from '../trackRequest';
import type { AppState } from '../types';
import type { BookingInformation } from './bookingInformation';
import { CalendarDayMarking, type DayDot } from './calendarDayMarking';

type DayEntries = { events: CalendarTimeSlot[]; deadlines: CalendarDeadline[] };

/** `subject` tells whose days they are: a rider sees other ones for each trainer, type and duration. */
type Query = { startDate: string; endDate: string; subject: string };

type CalendarState = {
  selectedDate: string;
  isDayChosen: boolean;
  dottedDays: Record<string, { dots: DayDot[] }>;
  calendarTimeSlots: Record<string, DayEntries>;
  /** The days of the last load that succeeded. */
  startDate: string;
  endDate: string;
  /** The latest load, on its way or answered; nothing once it has failed or a booking has changed. */
  asked: Query | null;
  loadedSubject: string | null;
  loading: boolean;
  error: string | null;
  bookingInformation: Partial<BookingInformation>;
};

const PART = 'calendar';

/** Made anew at every reset: the app may have been open since yesterday. */
const initialState = (): CalendarState => {
  const today = dayjs();
  return {
    selectedDate: dateToYyyyMmDd(today),
    isDayChosen: false,
    dottedDays: {},
    calendarTimeSlots: {},
    startDate: dateToYyyyMmDd(today.startOf('month')),
    endDate: dateToYyyyMmDd(today.endOf('month')),
    asked: null,
    loadedSubject: null,
    loading: true,
    error: null,
    bookingInformation: {},
  };
};

const loadingDays = defineRequest<CalendarAnswer, Query>('LOAD_CALENDAR').inPart(PART);
const selecting = defineAction<{ result: string }>('SELECT_DATE');
/** Somebody else may have booked or answered since the days were loaded. */
export const expireCalendar = defineAction('EXPIRE_CALENDAR');
const settingBooking = defineAction<{ result: Partial<BookingInformation> }>('BOOKING_INFORMATION');

export const selectDate = (date: string) => selecting({ result: date });
export const setBookingInformationData = (information: Partial<BookingInformation>) =>
  settingBooking({ result: information });

export const OWN_CALENDAR = 'own';
export const riderCalendarSubject = (trainerId: string, bookingType: ActivityType, bookingDuration: number) =>
  `${trainerId}/${bookingType}/${bookingDuration}`;

export const loadTrainerCalendar = (startDate: string, endDate: string) =>
  loadingDays.send(() => getTrainerCalendar(startDate, endDate), { startDate, endDate, subject: OWN_CALENDAR });

export const loadRiderCalendar = (
  startDate: string,
  endDate: string,
  trainerId: string,
  bookingType: ActivityType,
  bookingDuration: number,
) =>
  loadingDays.send(() => getRiderCalendar(startDate, endDate, trainerId, bookingType, bookingDuration), {
    startDate,
    endDate,
    subject: riderCalendarSubject(trainerId, bookingType, bookingDuration),
  });

/** An answer still on its way belongs to the closed calendar: kept, it would pass for the next trainer's. */
export const cleanCalendar = defineReset('CLEAN_CALENDAR', PART);

const dotsOf = ({ markingTypes }: CalendarDay) => markingTypes.flatMap((type) => CalendarDayMarking[type] ?? []);

const byDate = <Value>(days: CalendarDay[], entryOf: (day: CalendarDay) => Value) =>
  Object.fromEntries(days.map((day) => [day.date, entryOf(day)]));

export const calendar = createReducer(initialState, (builder) => {
  trackRequest(builder, loadingDays, {
    loading: 'loading',
    requested: (state, { startDate, endDate, subject }) => {
      state.error = null;
      state.asked = { startDate, endDate, subject };
      if (subject === state.loadedSubject) return;
      // A tap on one trainer's slot would book its hour with another.
      state.calendarTimeSlots = {};
      state.dottedDays = {};
      state.loadedSubject = null;
    },
    succeeded: (state, { result, startDate, endDate, subject }) => {
      state.loadedSubject = subject;
      state.calendarTimeSlots = byDate(result.days, ({ events, deadlines }) => ({
        events,
        deadlines: deadlines ?? [],
      }));
      state.dottedDays = byDate(result.days, (day) => ({ dots: dotsOf(day) }));
      state.startDate = startDate;
      state.endDate = endDate;
    },
    failed: (state, { error }) => {
      state.error = errorText(error);
      state.asked = null;
    },
  });
  // The days stay, and are asked for again by the calendar in front. A booking is refused when its time has been taken.
  for (const { type } of [expireCalendar, invalidateActivities, bookingLesson.failed]) {
    builder.addCase(type, (state) => {
      state.asked = null;
      // Else the days would wait for "Try again" once the phone has its connection back.
      state.error = null;
    });
  }
  builder
    .addCase(cleanCalendar.type, ({ bookingInformation }) => ({ ...initialState(), bookingInformation }))
    .addCase(selecting, (state, { result }) => {
      state.selectedDate = result;
      state.isDayChosen = true;
      state.loading = false;
    })
    .addCase(settingBooking, (state, { result }) => {
      state.bookingInformation = result;
      state.loading = false;
    });
});

const NO_ENTRIES: DayEntries = { events: [], deadlines: [] };

const entriesOfSelectedDay = ({ calendar: { calendarTimeSlots, selectedDate } }: AppState) =>
  calendarTimeSlots[selectedDate] ?? NO_ENTRIES;

export const getSelectedDate = (state: AppState) => state.calendar.selectedDate;
export const getDottedDays = (state: AppState) => state.calendar.dottedDays;
export const getCalendarTimeSlots = (state: AppState) => entriesOfSelectedDay(state).events;
export const getSelectedDayDeadlines = (state: AppState) => entriesOfSelectedDay(state).deadlines;
export const getCalendarLoading = (state: AppState) => state.calendar.loading;
export const getCalendarError = (state: AppState) => state.calendar.error;
export const getStartDate = (state: AppState) => state.calendar.startDate;
export const getEndDate = (state: AppState) => state.calendar.endDate;
export const getBookingInformation = (state: AppState) => state.calendar.bookingInformation;
export const getAskedCalendar = (state: AppState) => state.calendar.asked;

/** Unlike `loading`, this outlasts the choice of another day. */
export const isCalendarAwaited = ({ calendar: { asked, startDate, endDate, loadedSubject } }: AppState) =>
  asked !== null && !dequal(asked, { startDate, endDate, subject: loadedSubject });

/** Since the last reset nobody has chosen a day, and none was loaded. */
export const isCalendarUntouched = ({ calendar: { isDayChosen, loadedSubject } }: AppState) =>
  !isDayChosen && loadedSubject === null;

export const isSelectedDayLoaded = ({ calendar: { loadedSubject, selectedDate, startDate, endDate } }: AppState) =>
  loadedSubject !== null && selectedDate >= startDate && selectedDate <= endDate;
