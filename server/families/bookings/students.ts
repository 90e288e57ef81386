import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import type { Booking } from '../../database/bookings/records';
import { isLesson } from '../../database/bookings/status';
import { activityRecord, invoiceOf } from '../../database/bookings/views';
import { hasTurnedTo } from '../../database/people/hasTurnedTo';
import type { Account } from '../../database/people/records';
import { addressOf, type Reader } from '../../database/views';
import { readerOf } from '../../http/reader';
import { refuse } from '../../http/refusal';
import { signedInTrainer } from '../../http/request';
import type { Services } from '../../services';
import { bookingsOf, ownStudent } from './access';

const StudentPath = Type.Object({ id: Type.String() });
const NearestQuery = Type.Object({ riderId: Type.Optional(Type.String()) });

const nearestCount = 10;

const liesAhead = (booking: Booking) => booking.status === 'accepted' && isLesson(booking);

/** Reads each date once, and not at every comparison: a trainer has thousands. */
const oldestFirst = (bookings: Booking[]) =>
  bookings
    .map((booking) => ({ booking, start: Date.parse(booking.date) }))
    .sort((one, other) => one.start - other.start)
    .map(({ booking }) => booking);

function ageOf(dateOfBirth: string): number {
  const today = new Date().toISOString();
  const hadBirthday = today.slice(5, 10) >= dateOfBirth.slice(5, 10);
  return Number(today.slice(0, 4)) - Number(dateOfBirth.slice(0, 4)) - (hadBirthday ? 0 : 1);
}

const contactOf = ({ phone, email, address, country, city, zipCode, dateOfBirth }: Account) => ({
  phone,
  email,
  address,
  country,
  city,
  zipCode,
  age: dateOfBirth ? ageOf(dateOfBirth) : null,
});

/** `bookings` are those with this trainer, the oldest first. */
function studentRecord(rider: Account, isKnown: boolean, bookings: Booking[], reader: Reader) {
  const next = bookings.find(liesAhead);
  return {
    id: rider.id,
    name: rider.name,
    photo: addressOf(rider.photo?.path ?? null, reader),
    headerPhoto: addressOf(rider.headerPhoto, reader),
    ...(isKnown && contactOf(rider)),
    studentStartDate: bookings[0]?.date,
    nextSession: next && { date: next.date, type: next.type },
  };
}

export const students =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const allBookings = (request: FastifyRequest) => oldestFirst(bookingsOf(database, signedInTrainer(request)));

    const bookingsWith = (request: FastifyRequest, id: string) => {
      const student = ownStudent(database, signedInTrainer(request), id);
      return allBookings(request).filter(({ riderId }) => riderId === student.id);
    };

    /** Without those who have closed their account. */
    const studentsIn = (bookings: Booking[], reader: Reader) => {
      const byRider = new Map<string, Booking[]>();
      for (const booking of bookings) {
        const own = byRider.get(booking.riderId) ?? [];
        own.push(booking);
        byRider.set(booking.riderId, own);
      }
      return [...byRider].flatMap(([id, own]) => {
        const rider = database.account(id);
        const isKnown = own.some(({ isOneSided }) => !isOneSided) || hasTurnedTo(database, reader.account.id, id);
        return rider ? [studentRecord(rider, isKnown, own, reader)] : [];
      });
    };

    app.get('/users/me/students-with-next-session/', async (request) =>
      studentsIn(allBookings(request), readerOf(request)),
    );

    app.get(
      '/users/me/students/:id',
      { schema: { params: StudentPath } },
      async (request) => studentsIn(bookingsWith(request, request.params.id), readerOf(request))[0],
    );

    for (const path of ['/activities/trainer/nearest', '/activities/trainer/nearest/']) {
      app.get(path, { schema: { querystring: NearestQuery } }, async (request) => {
        const { riderId } = request.query;
        const bookings = riderId ? bookingsWith(request, riderId) : allBookings(request);
        const known = new Map(studentsIn(bookings, readerOf(request)).map((student) => [student.id, student]));
        const ahead = bookings.filter((booking) => liesAhead(booking) && known.has(booking.riderId));
        if (ahead.length === 0) throw refuse(404, 'ACTIVITY_DOES_NOT_EXIST');
        const nextSessions = ahead.slice(0, nearestCount).map((booking) => {
          const student = known.get(booking.riderId);
          return {
            id: booking.id,
            type: booking.type,
            date: booking.date,
            duration: booking.duration,
            invoiceStatus: invoiceOf(database, booking)?.status,
            riderId: booking.riderId,
            riderName: student?.name,
            riderPhoto: student?.photo ?? undefined,
            riderPhone: student?.phone,
            riderEmail: student?.email,
            riderAge: student?.age,
            studentStartDate: student?.studentStartDate,
            address: student?.address,
            country: student?.country ?? undefined,
          };
        });
        return { nextSessions };
      });
    }

    app.get('/activities/trainer/all/:id', { schema: { params: StudentPath } }, async (request) =>
      bookingsWith(request, request.params.id)
        .reverse()
        .map((booking) => activityRecord(database, booking, readerOf(request))),
    );

    app.get('/activities/trainer/feedbacks/:id', { schema: { params: StudentPath } }, async (request) =>
      bookingsWith(request, request.params.id)
        .filter(({ feedback, feedbackVideo }) => feedback || feedbackVideo)
        .reverse()
        .map(({ id, type, date, duration, video, feedbackVideo, feedback }) => ({
          id,
          type,
          date,
          duration,
          video: addressOf(feedbackVideo ?? video ?? null, readerOf(request)),
          feedbackText: feedback,
        })),
    );
  };
