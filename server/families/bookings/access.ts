import type { FastifyRequest } from 'fastify';
import type { Booking } from '../../database/bookings/records';
import type { Database } from '../../database/database';
import { horseFor } from '../../database/horses/access';
import { isTimeZone } from '../../database/localTime';
import type { Account } from '../../database/people/records';
import { refuse } from '../../http/refusal';
import { timeZoneOf } from '../../http/request';

const isParty = (booking: Booking, { id }: Account) => booking.trainerId === id || booking.riderId === id;

export const bookingsOf = (database: Database, account: Account) =>
  database.records.bookings.filter((booking) => isParty(booking, account));

export const counterpartIn = (booking: Booking, { type }: Account) =>
  type === 'Trainer' ? booking.riderId : booking.trainerId;

export function ownBooking(
  database: Database,
  account: Account,
  wanted: Pick<Booking, 'id'> & Partial<Booking>,
): Booking {
  const booking = database.records.bookings.find(({ id }) => id === wanted.id);
  if (!booking || (wanted.type && wanted.type !== booking.type)) throw refuse(404, 'ACTIVITY_DOES_NOT_EXIST');
  if (!isParty(booking, account)) throw refuse(403, 'NOT_YOUR_ACTIVITY');
  return booking;
}

/** A trainer's students are the riders with whom they have a booking. */
export function ownStudent(database: Database, trainer: Account, id: string): Account {
  const student = database.account(id);
  const hasBooked = bookingsOf(database, trainer).some(({ riderId }) => riderId === id);
  if (!student || !hasBooked) throw refuse(404, 'STUDENT_DOES_NOT_EXIST');
  return student;
}

export const bookableHorseId = (database: Database, horseId: string | null | undefined, rider: Account) =>
  horseId ? horseFor(database, horseId, rider, 'createBooking').id : null;

export function namedTimeZone(request: FastifyRequest): string {
  const { timeZoneName } = request.query as { timeZoneName?: unknown };
  return typeof timeZoneName === 'string' && isTimeZone(timeZoneName) ? timeZoneName : timeZoneOf(request);
}
