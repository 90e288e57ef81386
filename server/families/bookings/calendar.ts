import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { lessonEntry, slotEntry } from '../../database/bookings/entries';
import { nearestOf } from '../../database/bookings/nearest';
import { byStart, Schedule } from '../../database/bookings/schedule';
import { isLesson, isOpen } from '../../database/bookings/status';
import { canObtainAudioFeedback } from '../../database/bookings/views';
import { addDays, localTimeOf, midnightOf } from '../../database/localTime';
import { personIn } from '../../database/people/personIn';
import { signedIn, signedInRider, signedInTrainer } from '../../http/request';
import { Day } from '../../http/schemas';
import type { Services } from '../../services';
import { bookingsOf, namedTimeZone } from './access';
import { LessonType, MinutesText } from './schemas';

const Days = Type.Object({ from: Day, to: Day });
const Wished = Type.Object({ trainerId: Type.String(), type: LessonType, duration: MinutesText });

const markings = { Pending: 'PENDING', Booked: 'BOOKED', Empty: 'EMPTY' };

function startsWithin({ from, to }: Static<typeof Days>, timeZone: string) {
  const [first, last] = [Date.parse(midnightOf(from, timeZone)), Date.parse(midnightOf(addDays(to, 1), timeZone))];
  return (span: { from: number }) => first <= span.from && span.from < last;
}

/** Only the days that hold something. A rider's calendar knows no deadlines. */
function calendarOf(allEvents: { date: string; slotStatus: string }[], allDeadlines?: { date: string }[]) {
  const dates = [...new Set([...allEvents, ...(allDeadlines ?? [])].map(({ date }) => date))].sort();
  const days = dates.map((date) => {
    const events = allEvents.filter((event) => event.date === date);
    const deadlines = allDeadlines?.filter((deadline) => deadline.date === date);
    const marks = Object.entries(markings).flatMap(([status, mark]) =>
      events.some(({ slotStatus }) => slotStatus === status) ? [mark] : [],
    );
    return { date, events, deadlines, markingTypes: deadlines?.length ? [...marks, 'DEADLINE'] : marks };
  });
  return { days };
}

export const calendar =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const offeredEntries = (request: FastifyRequest, wished: Static<typeof Wished>, days: Static<typeof Days>) => {
      const timeZone = namedTimeZone(request);
      const wish = { riderId: signedInRider(request).id, type: wished.type, duration: Number(wished.duration) };
      return new Schedule(database, personIn(database, 'Trainer', wished.trainerId).id)
        .offersFor(wish)
        .filter(startsWithin(days, timeZone))
        .map((offer) => slotEntry(offer, timeZone));
    };

    app.get('/Calendar/trainer/:from/:to', { schema: { params: Days } }, async (request) => {
      const trainer = signedInTrainer(request);
      const timeZone = namedTimeZone(request);
      const isShown = startsWithin(request.params, timeZone);
      const { gaps, lessons } = new Schedule(database, trainer.id);
      const events = [...gaps, ...lessons]
        .filter(isShown)
        .sort(byStart)
        .map((entry) => ('bookings' in entry ? lessonEntry(database, entry, timeZone) : slotEntry(entry, timeZone)));
      const deadlines = bookingsOf(database, trainer)
        .filter((booking) => !isLesson(booking) && isOpen(booking) && isShown({ from: Date.parse(booking.date) }))
        .map((booking) => ({
          id: booking.id,
          date: localTimeOf(booking.date, timeZone).day,
          riderName: database.account(booking.riderId)?.name ?? '',
          message: booking.riderMessage,
          canObtainAudioFeedback: canObtainAudioFeedback(booking),
        }));
      return calendarOf(events, deadlines);
    });

    app.get(
      '/Calendar/rider/:from/:to/:trainerId/:type/:duration',
      { schema: { params: Type.Object({ ...Days.properties, ...Wished.properties }) } },
      async (request) => calendarOf(offeredEntries(request, request.params, request.params)),
    );

    app.get(
      '/Calendar/:date/slots/:trainerId/:type/:duration',
      { schema: { params: Type.Object({ date: Day, ...Wished.properties }) } },
      async (request) =>
        offeredEntries(request, request.params, { from: request.params.date, to: request.params.date }),
    );

    app.get(
      '/TimeSlots/check-booking/:trainerId',
      {
        schema: {
          params: Type.Object({ trainerId: Type.String() }),
          querystring: Type.Object({ trainingType: LessonType, duration: MinutesText }),
        },
      },
      async (request) => {
        const { trainingType: type, duration } = request.query;
        const schedule = new Schedule(database, personIn(database, 'Trainer', request.params.trainerId).id);
        const offers = schedule.offersFor({ riderId: signedIn(request).id, type, duration: Number(duration) });
        const matchingSlotExists = offers.length > 0;
        return { anySlotExists: matchingSlotExists || schedule.freeAhead().length > 0, matchingSlotExists };
      },
    );

    app.get('/TimeSlots/nearest', async (request) => {
      const { nextBooking, nextFreeSlot } = nearestOf(database, signedInTrainer(request).id, namedTimeZone(request));
      const times = (span: typeof nextBooking) => span && { startTime: span.startTime, endTime: span.endTime };
      return {
        date: (nextBooking ?? nextFreeSlot)?.date,
        bookedActivityTimes: times(nextBooking),
        nextAvailableTimeSlotDate: nextFreeSlot?.date,
        nextAvailableTimeSlotTime: times(nextFreeSlot),
      };
    });
  };
