/*
 * Answers with the bookings of the signed-in account. The paged lists come from one table of
 * predicates and run through the same steps: pick by list, pick by the request's filters, sort,
 * cut out a page and write each row for its reader. Two further routes find the group bookings at
 * one moment, and tell whether a rider has a lesson with a trainer in the week of a given day.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { Booking } from '../../database/bookings/records';
import { byDate, isLesson, isPast, stands } from '../../database/bookings/status';
import { activityRecord } from '../../database/bookings/views';
import { localTimeOf, mondayOf } from '../../database/localTime';
import type { Role } from '../../database/people/records';
import { readerOf } from '../../http/reader';
import { momentIn, signedIn, signedInRider, timeZoneOf } from '../../http/request';
import { Day, maybe, oneOf } from '../../http/schemas';
import type { Services } from '../../services';
import { bookingsOf } from './access';
import { BookingType } from './schemas';

/**
 * Query values arrive as text, so digits are demanded here and the handler can call Number without
 * meeting a sign or a fraction.
 */
const Count = Type.String({ pattern: '^\\d+$' });
const Page = Type.Object({ count: Count, skip: Count });
/**
 * A filter left out lets everything through, but an empty array lets nothing through.
 */
const Filters = Type.Object({
  filtersByStatus: maybe(Type.Array(oneOf('pending', 'accepted', 'declined', 'cancelled', 'finished'))),
  filtersByType: maybe(Type.Array(BookingType)),
});

/**
 * Each key becomes the end of a path. The lists may overlap: a rider's own pending request that is
 * not past is both in upcoming and in requests.
 */
const contents: Record<string, (booking: Booking, role: Role) => boolean> = {
  // A rider finds a trainer's unanswered proposal in requests/reversed instead; the trainer sees
  // it in both lists.
  upcoming: (booking, role) =>
    !isPast(booking) && !(role === 'Rider' && booking.isReversedBooking && booking.status === 'pending'),
  // Without a test for the past, an unanswered request stays here after its time has gone by.
  requests: ({ status, isReversedBooking }) => status === 'pending' && !isReversedBooking,
  'requests/reversed': (booking) => booking.isReversedBooking && !isPast(booking),
  history: (booking) => isPast(booking) && (booking.status === 'finished' || booking.status === 'cancelled'),
};

export const lists =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    for (const [name, contains] of Object.entries(contents)) {
      app.post(`/activities/${name}`, { schema: { querystring: Page, body: Filters } }, async (request) => {
        const reader = readerOf(request);
        const { filtersByStatus, filtersByType } = request.body;
        const skip = Number(request.query.skip);
        const rows = bookingsOf(database, reader.account)
          .filter((booking) => contains(booking, reader.account.type))
          .filter(
            ({ status, type }) =>
              (filtersByStatus?.includes(status) ?? true) && (filtersByType?.includes(type) ?? true),
          )
          .sort(byDate);
        // Turned round before the page is cut, or each page would be reversed within itself. The
        // filters made a new array, so the stored order is untouched.
        if (name === 'history') rows.reverse();
        return rows.slice(skip, skip + Number(request.query.count)).map((row) => activityRecord(database, row, reader));
      });
    }

    app.get(
      '/activities/group/:start',
      { schema: { params: Type.Object({ start: Type.String() }) } },
      async (request) => {
        // Compared with ===, so only bookings that start at exactly this moment match.
        const start = momentIn(request.params.start);
        return bookingsOf(database, signedIn(request))
          .filter((booking) => booking.isGroupTraining && booking.date === start && stands(booking))
          .map((booking) => activityRecord(database, booking, readerOf(request)));
      },
    );

    app.get(
      '/activities/rider/:date/:trainerId',
      { schema: { params: Type.Object({ date: Day, trainerId: Type.String() }) } },
      async (request) => {
        const { date, trainerId } = request.params;
        // The booking's moment is first read as a day in the rider's time zone, since a lesson
        // near midnight could otherwise count towards the neighbouring week.
        return bookingsOf(database, signedInRider(request))
          .filter((booking) => booking.trainerId === trainerId && isLesson(booking) && stands(booking))
          .some((booking) => mondayOf(localTimeOf(booking.date, timeZoneOf(request)).day) === mondayOf(date));
      },
    );
  };
