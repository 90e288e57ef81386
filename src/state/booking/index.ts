export { activities, bookingLesson, sendReveresedBooking, suspendError } from './booking';
export {
  type BookingDurationSelection,
  type BookingTypeSelection,
  selectBookingDuration,
  selectBookingType,
} from './choices';
