/*
 * Reads, changes and deletes a single booking of the signed-in account. Each handler finds it
 * through ownBooking, and the two that write make their refusals before they alter anything. A
 * change is built as a copy, tested against the trainer's schedule and then written into the
 * stored booking, after which come the status, the message and the notice to the other side.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { Booking } from '../../database/bookings/records';
import { Schedule } from '../../database/bookings/schedule';
import { lessonSpan } from '../../database/bookings/spans';
import { endOf, isLesson, stands } from '../../database/bookings/status';
import { activityRecord, invoiceOf } from '../../database/bookings/views';
import type { Account } from '../../database/people/records';
import { readerOf } from '../../http/reader';
import { refuse } from '../../http/refusal';
import { momentIn, signedIn } from '../../http/request';
import { maybe } from '../../http/schemas';
import type { Services } from '../../services';
import { ownBooking } from './access';
import { leaveMessage } from './answers';
import { notify } from './notices';
import { BookingPath, Minutes } from './schemas';

const Changes = Type.Object({ date: Type.String(), duration: Minutes, message: maybe(Type.String()) });

export const oneBooking =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const { database } = services;

    /** A trainer may use the time that they have blocked for others. */
    const hasNoRoom = (moved: Booking, editor: Account) => {
      const schedule = new Schedule(database, moved.trainerId);
      const span = lessonSpan(moved);
      // The schedule still holds the booking at its old time, so it must not count against itself
      // when a lesson is moved by half an hour. The ids are compared because moved is a copy and
      // not the stored object. Group bookings with the same start share the time.
      const isInTheWay = (other: Booking) => {
        const ridesAlong = other.isGroupTraining && moved.isGroupTraining && other.date === moved.date;
        return other.id !== moved.id && !ridesAlong;
      };
      const met = schedule.lessonsDuring([span]).some(({ bookings }) => bookings.some(isInTheWay));
      return met || (editor.type === 'Rider' && schedule.isBlocked(span));
    };

    app.get('/activities/:type/:id', { schema: { params: BookingPath } }, async (request) =>
      activityRecord(database, ownBooking(database, signedIn(request), request.params), readerOf(request)),
    );

    app.put('/activities/:type/:id', { schema: { params: BookingPath, body: Changes } }, async (request) => {
      const account = signedIn(request);
      const booking = ownBooking(database, account, request.params);
      const isRider = account.type === 'Rider';
      // A trainer may still change a declined lesson; the rider may not.
      if (!isLesson(booking) || (isRider && booking.status === 'declined')) throw refuse(400, 'OPERATION_NOT_ALLOWED');

      const date = momentIn(request.body.date);
      // Whoever leaves the group's time rides alone.
      const isGroupTraining = booking.isGroupTraining && date === booking.date;
      // A copy, so that a refusal below leaves the stored booking as it was.
      const moved = { ...booking, date, duration: request.body.duration, isGroupTraining };
      // Measured by the end, so a lesson under way still lies ahead. A trainer may also choose a
      // time that is over.
      const liesAhead = endOf(moved) > Date.now();
      if (isRider && !liesAhead) throw refuse(400, 'DATE_IN_THE_PAST');
      if (stands(booking) && hasNoRoom(moved, account)) throw refuse(400, 'TIME_SLOT_CONFLICT');

      // Written into the same object, which the database holds. No await comes between the check
      // for room and this line, so no other request can take the time in between.
      Object.assign(booking, moved);
      // A finished lesson moved to next week has to be ridden again; other statuses stay as they
      // are.
      if (booking.status === 'finished' && liesAhead) booking.status = 'accepted';
      leaveMessage(booking, account, request.body.message);
      notify(services, account, 'changed', [booking]);
      return activityRecord(database, booking, readerOf(request));
    });

    app.delete('/activities/:type/:id', { schema: { params: BookingPath } }, async (request) => {
      const booking = ownBooking(database, signedIn(request), request.params);
      if (stands(booking) || invoiceOf(database, booking)) throw refuse(400, 'OPERATION_NOT_ALLOWED');
      // Compares objects, not ids, and puts a new array in place, so an array fetched earlier
      // still contains the booking.
      database.records.bookings = database.records.bookings.filter((other) => other !== booking);
      return {};
    });
  };
