export { BookingTypeButtons } from './BookingTypeButtons';
