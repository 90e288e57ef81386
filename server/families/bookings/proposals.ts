/*
 * Turns one proposal from a trainer into a booking for each rider on each date. The dates are
 * worked out first, and the whole series is tested against the trainer's schedule before any room
 * is made or any booking stored, so a clash on one date refuses them all. Afterwards the riders
 * are told once, however long the series is.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import { conflictEntries } from '../../database/bookings/entries';
import { newBooking } from '../../database/bookings/newBooking';
import { Schedule } from '../../database/bookings/schedule';
import { makeRoomFor } from '../../database/bookings/slots';
import { lessonSpan } from '../../database/bookings/spans';
import { addDays, daysBetween, localTimeOf, momentOf } from '../../database/localTime';
import { personIn } from '../../database/people/personIn';
import { refuse } from '../../http/refusal';
import { momentIn, signedInTrainer } from '../../http/request';
import { maybe, oneOf } from '../../http/schemas';
import type { Services } from '../../services';
import { namedTimeZone } from './access';
import { notify } from './notices';
import { BookingType, Minutes } from './schemas';

/**
 * In minutes, for a proposal that names no duration.
 */
const usualDuration = 45;
/**
 * Also caps the number of dates: at most 53 for a weekly series and 27 for every other week.
 */
const longestSeriesDays = 366;

const Proposal = Type.Object({
  firstBooking: Type.String(),
  type: BookingType,
  duration: maybe(Minutes),
  ridersIds: Type.Array(Type.String(), { minItems: 1, uniqueItems: true }),
  lastBooking: maybe(Type.String()),
  repeatSettings: maybe(oneOf('every_week', 'every_other_week')),
  autoAccept: maybe(Type.Boolean()),
  message: maybe(Type.String()),
  shouldResolveTimeSlotConflicts: maybe(Type.Boolean()),
});

/** All at the same time on the trainer's clock, in summer as in winter. */
function datesOf({ firstBooking, lastBooking, repeatSettings }: Static<typeof Proposal>, timeZone: string): string[] {
  // Without repeatSettings this is the only date, and lastBooking is not looked at.
  const first = momentIn(firstBooking);
  if (!repeatSettings) return [first];
  const { day, minutes } = localTimeOf(first, timeZone);
  const days = daysBetween(day, localTimeOf(momentIn(lastBooking ?? ''), timeZone).day);
  if (days < 0 || days > longestSeriesDays) throw refuse(400, 'INVALID_RECURRENCE');
  const step = repeatSettings === 'every_week' ? 7 : 14;
  // The first day counts too, hence the + 1. With the last day 20 days after the first, a weekly
  // series gets floor(20 / 7) + 1 = 3 dates, on days 0, 7 and 14; the last day itself is used only
  // when a step lands on it.
  return Array.from({ length: Math.floor(days / step) + 1 }, (_, index) =>
    momentOf({ day: addDays(day, index * step), minutes }, timeZone),
  );
}

/** A trainer proposes lessons to riders; several riders ride as a group. */
export const proposals =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const { database } = services;

    app.post('/activities/createReversed', { schema: { body: Proposal } }, async (request) => {
      const trainer = signedInTrainer(request);
      const { type, ridersIds, autoAccept, message, repeatSettings, shouldResolveTimeSlotConflicts } = request.body;
      const riders = ridersIds.map((id) => personIn(database, 'Rider', id));
      // The schema demands unique ids, so the same rider twice cannot pass for a group.
      const isGroupTraining = riders.length > 1;
      // That leaves traditional_training as the one type for a group; training is for a single
      // rider.
      if (type === 'feedback' || (type === 'training' && isGroupTraining)) {
        throw refuse(400, 'PROPOSAL_INVALID_TRAINING_TYPE');
      }

      const duration = request.body.duration ?? usualDuration;
      const dates = datesOf(request.body, namedTimeZone(request));
      const spans = dates.map((date) => lessonSpan({ date, duration }));
      const schedule = new Schedule(database, trainer.id);
      const [lessons, gaps] = [schedule.lessonsDuring(spans), schedule.gapsDuring(spans)];
      const data = conflictEntries(database, lessons, gaps);
      // Lessons are tested before gaps because they cannot be overruled. A clash with gaps alone
      // gets its own code, and the same proposal goes through when sent again with
      // shouldResolveTimeSlotConflicts.
      if (lessons.length > 0) throw refuse(400, 'TIME_SLOT_CONFLICT', { data });
      if (gaps.length > 0 && !shouldResolveTimeSlotConflicts)
        throw refuse(400, 'RESOLVABLE_TIME_SLOT_CONFLICT', { data });
      // Has to follow both refusals, or a refused proposal would already have changed the
      // trainer's slots.
      makeRoomFor(database, trainer.id, spans);

      // One id ties together all dates and riders of a repeated proposal, even if the repetition
      // yields a single date.
      const trainingSeriesId = repeatSettings ? randomUUID() : null;
      // Three dates for two riders give six bookings, ordered by date and then by rider.
      const proposed = dates.flatMap((date) =>
        riders.map((rider) =>
          newBooking({
            type,
            status: autoAccept ? 'accepted' : 'pending',
            date,
            duration,
            trainerId: trainer.id,
            riderId: rider.id,
            trainerMessage: message ?? '',
            isGroupTraining,
            isReversedBooking: true,
            trainingSeriesId,
          }),
        ),
      );
      database.records.bookings.push(...proposed);
      // The two events raise different flags: booked marks the upcoming list, proposed the
      // requests.
      notify(services, trainer, autoAccept ? 'booked' : 'proposed', proposed);
      return {};
    });
  };
