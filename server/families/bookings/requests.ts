/*
 * Takes a rider's request and stores it as a booking with the trainer. The body has one of two
 * shapes, told apart by its type, and a helper for each shape checks it and returns the fields in
 * which they differ. The handler adds these to the common fields, stores the booking only once
 * everything has passed, notifies the trainer and answers with the record.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import { type BookingFields, newBooking } from '../../database/bookings/newBooking';
import { Schedule } from '../../database/bookings/schedule';
import { lessonSpan } from '../../database/bookings/spans';
import { activityRecord } from '../../database/bookings/views';
import { personIn } from '../../database/people/personIn';
import { readerOf } from '../../http/reader';
import { refuse } from '../../http/refusal';
import { momentIn, signedInRider } from '../../http/request';
import { maybe } from '../../http/schemas';
import type { Services } from '../../services';
import { bookableHorseId } from './access';
import { notify } from './notices';
import { LessonType, Minutes } from './schemas';

const common = {
  trainerId: Type.String(),
  date: Type.String(),
  riderMessage: maybe(Type.String()),
  riderPhone: maybe(Type.String()),
  riderEmail: maybe(Type.String()),
  horseId: maybe(Type.String()),
};

const LessonRequest = Type.Object({
  ...common,
  type: LessonType,
  duration: Minutes,
  location: maybe(Type.String()),
  isTimeSlotExists: maybe(Type.Boolean()),
});

const FeedbackRequest = Type.Object({
  ...common,
  type: Type.Literal('feedback'),
  video: maybe(Type.String()),
  uploadedVideoId: maybe(Type.String()),
});

/**
 * Both helpers must supply a duration. Their result is spread last in the handler, so a field they
 * return wins over one of the same name set there.
 */
type Details = Pick<BookingFields, 'duration'> & Partial<BookingFields>;

/** A rider asks for a lesson, or for feedback on a video. */
export const requests =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const { database, files } = services;

    const lessonOf = (body: Static<typeof LessonRequest>, riderId: string): Details => {
      const { type, duration } = body;
      const span = lessonSpan(body);
      // Its start may just have passed: the form for a time of one's own opens at the present minute.
      if (span.to <= Date.now()) throw refuse(400, 'DATE_IN_THE_PAST');
      const schedule = new Schedule(database, body.trainerId);
      // A matching slot settles the matter: the tests for lessons and blocked time count only when
      // none is found.
      const slot = schedule.slotFor({ riderId, type, duration }, span);
      // With isTimeSlotExists set, the request is refused when no slot matches, even if the
      // trainer's time is free. Without it, a rider may ask for any time that is neither taken nor
      // blocked.
      const isTaken = body.isTimeSlotExists || schedule.lessonsDuring([span]).length > 0 || schedule.isBlocked(span);
      if (!slot && isTaken) throw refuse(400, 'TIME_SLOT_CONFLICT');
      // Whether it is a group lesson follows from the slot and not from the body; without a slot
      // it is false.
      return { duration, location: body.location ?? '', isGroupTraining: slot?.participantType === 'group' };
    };

    const feedbackOf = async (body: Static<typeof FeedbackRequest>, riderId: string): Promise<Details> => {
      // With no upload named, the first web link is taken out of the text up to the next blank,
      // and the words around it are dropped.
      if (!body.uploadedVideoId) {
        const [video] = body.video?.match(/https?:\/\/\S+/) ?? [];
        if (!video) throw refuse(400, 'VIDEO_IS_MISSING');
        return { duration: 0, video };
      }
      const { records } = database;
      // The rider's id is part of the search, so another rider's upload gets the same answer as an
      // unknown one.
      const upload = records.feedbackUploads.find((one) => one.id === body.uploadedVideoId && one.riderId === riderId);
      // The record dates from the handing out of the link, so the file itself may be absent or
      // empty.
      if (!upload || !(await files.sizeOf(upload.filePath))) throw refuse(400, 'NOTHING_UPLOADED');
      // Each upload is spent on one booking; the same id sent again finds nothing.
      records.feedbackUploads = records.feedbackUploads.filter((other) => other !== upload);
      return { duration: 0, video: upload.filePath };
    };

    app.post('/activities', { schema: { body: Type.Union([LessonRequest, FeedbackRequest]) } }, async (request) => {
      const rider = signedInRider(request);
      const { body } = request;
      // The properties are evaluated from top to bottom, so the date, the trainer and the horse
      // are settled before feedbackOf runs. If one of them throws, the upload is not yet spent.
      const booking = newBooking({
        type: body.type,
        date: momentIn(body.date),
        trainerId: personIn(database, 'Trainer', body.trainerId).id,
        riderId: rider.id,
        horseId: bookableHorseId(database, body.horseId, rider),
        riderMessage: body.riderMessage ?? '',
        riderPhone: body.riderPhone ?? undefined,
        riderEmail: body.riderEmail ?? undefined,
        ...(body.type === 'feedback' ? await feedbackOf(body, rider.id) : lessonOf(body, rider.id)),
      });
      database.records.bookings.push(booking);
      notify(services, rider, 'requested', [booking]);
      return activityRecord(database, booking, readerOf(request));
    });
  };
