export {
  cleanCalendar,
  expireCalendar,
  getAskedCalendar,
  getBookingInformation,
  getCalendarError,
  getCalendarLoading,
  getCalendarTimeSlots,
  getDottedDays,
  getEndDate,
  getSelectedDate,
  getSelectedDayDeadlines,
  getStartDate,
  isCalendarAwaited,
  isCalendarUntouched,
  isSelectedDayLoaded,
  loadRiderCalendar,
  loadTrainerCalendar,
  OWN_CALENDAR,
  riderCalendarSubject,
  selectDate,
  setBookingInformationData,
} from './calendar';
export { CalendarDayMarking } from './calendarDayMarking';
export {
  getEventDetailsData,
  getEventDetailsError,
  getEventDetailsLoading,
  isBookingGone,
  loadEventDetails,
  refreshEventDetails,
  resetEventDetails,
} from './eventDetails';
export { getGroupEventDetails, getGroupEvents, getTime, holdsGroup } from './groupEventDetails';
export {
  deleteTimeSlot,
  type EditedTimeSlot,
  forgetTimeSlot,
  getOccurrence,
  getTimeSlot,
  getTimeSlotId,
  loadTimeSlot,
  saveTimeSlot,
  updateTimeSlotHandler,
} from './newTimeSlot';
export {
  getBookedEndTime,
  getBookedStartTime,
  getDate,
  getNextFreeTimeSlotDate,
  getNextFreeTimeSlotEndTime,
  getNextFreeTimeSlotStartTime,
  getNextTimeSlot,
} from './nextTimeSlot';
