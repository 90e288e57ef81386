export { activities, bookingLesson, getBookingRequest, sendReveresedBooking, suspendError } from './booking';
export {
  type BookingDurationSelection,
  type BookingTypeSelection,
  selectBookingDuration,
  selectBookingType,
} from './choices';
