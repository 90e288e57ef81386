import type { BookingRecords } from './records';

export const seedBookings = (): BookingRecords => ({ bookings: [] });
