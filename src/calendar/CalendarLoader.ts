import { dequal } from 'dequal';
import { addMonths, type DayKey, endOfMonth, endOfWeek, getToday, startOfMonth, startOfWeek } from '@/core/format';
import { logUnhandled } from '@/core/log';
import { UserRole } from '@/core/settings';
import {
  cleanCalendar,
  getAskedCalendar,
  getEndDate,
  getStartDate,
  loadRiderCalendar,
  loadTrainerCalendar,
  OWN_CALENDAR,
  riderCalendarSubject,
} from '@/state/calendar';
import { getStore } from '@/state/getStore';
import { getUserRole } from '@/state/profile';

// The screens hear of a failure through the slice's error.
const logFailure = logUnhandled('CalendarLoader');

/** The day's month, those before and after it, and the broken weeks at both ends. */
const spanAround = (day: DayKey) => ({
  startDate: startOfWeek(startOfMonth(addMonths(day, -1))),
  endDate: endOfWeek(endOfMonth(addMonths(day, 1))),
});

const isAsked = (startDate: DayKey, endDate: DayKey, subject: string) =>
  dequal(getAskedCalendar(getStore().getState()), { startDate, endDate, subject });

const loadTrainerSpan = (startDate: DayKey, endDate: DayKey) => {
  getStore().dispatch(loadTrainerCalendar(startDate, endDate)).catch(logFailure);
};

export const CalendarLoader = {
  loadCalendarForDate: (date: DayKey) => {
    const role = getUserRole(getStore().getState());
    if (role === UserRole.RIDER) CalendarLoader.loadRiderCalendarForDate(date);
    if (role === UserRole.TRAINER) CalendarLoader.loadTrainerCalendarForDate(date);
  },

  loadRiderCalendarForDate: (date: DayKey) => {
    const { riderBookingType, riderBookingDuration } = getStore().getState();
    if (!riderBookingType.bookingType || !riderBookingDuration.bookingDuration) return;
    const { trainerId, bookingType } = riderBookingType.bookingType;
    const { bookingDuration } = riderBookingDuration.bookingDuration;
    const { startDate: first, endDate } = spanAround(date);
    const startDate = Date.parse(first) < Date.now() ? getToday() : first;
    if (isAsked(startDate, endDate, riderCalendarSubject(trainerId, bookingType, bookingDuration))) return;
    getStore()
      .dispatch(loadRiderCalendar(startDate, endDate, trainerId, bookingType, bookingDuration))
      .catch(logFailure);
  },

  loadTrainerCalendarForDate: (date: DayKey) => {
    const { startDate, endDate } = spanAround(date);
    if (!isAsked(startDate, endDate, OWN_CALENDAR)) loadTrainerSpan(startDate, endDate);
  },

  /** Settles once the request is sent, not when it is answered. */
  reloadTrainerCalendar: async () => {
    const state = getStore().getState();
    // It takes the place of a load that is on its way, so it must ask for that one's days.
    const asked = getAskedCalendar(state);
    loadTrainerSpan(asked?.startDate ?? getStartDate(state), asked?.endDate ?? getEndDate(state));
  },

  cleanCalendar: () => {
    getStore().dispatch(cleanCalendar());
  },
};
