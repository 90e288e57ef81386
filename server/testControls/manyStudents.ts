import { randomUUID } from 'node:crypto';
import { type Static, Type } from '@sinclair/typebox';
import { newBooking } from '../database/bookings/newBooking';
import type { BookingRecords } from '../database/bookings/records';
import { newAccount } from '../database/people/newAccount';
import type { PeopleRecords } from '../database/people/records';
import { day } from '../database/time';

export const ManyStudents = Type.Object({
  trainerId: Type.String(),
  students: Type.Integer({ minimum: 1, maximum: 10_000 }),
  sessions: Type.Integer({ minimum: 0, maximum: 100_000 }),
});

const [daysBack, daysAhead] = [365, 28];

/** "Student 1" and so on take turns at lessons that are spread evenly in time. */
export function addStudents(
  records: PeopleRecords & BookingRecords,
  { trainerId, students, sessions }: Static<typeof ManyStudents>,
) {
  const riders = Array.from({ length: students }, (_, index) => ({
    ...newAccount('Rider', `Student ${index + 1}`, `student${index + 1}@example.com`),
    id: randomUUID(),
  }));
  const now = Date.now();
  const lessons = riders.flatMap((rider, place) =>
    Array.from({ length: Math.ceil((sessions - place) / students) }, (_, round) => {
      const start = now + (((round * students + place) / sessions) * (daysBack + daysAhead) - daysBack) * day;
      return newBooking({
        trainerId,
        riderId: rider.id,
        type: round % 3 === 0 ? 'training' : 'traditional_training',
        status: start < now ? 'finished' : 'accepted',
        date: new Date(start).toISOString(),
        duration: 45,
      });
    }),
  );
  records.accounts = records.accounts.concat(riders);
  records.bookings = records.bookings.concat(lessons);
}
