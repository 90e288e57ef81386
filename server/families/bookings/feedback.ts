/*
 * Carries a feedback exchange through steps that share state in the database. A rider asks for an
 * upload link, and the uploadedVideoId that comes back names a record which a later booking
 * request redeems. The trainer may ask for an audio link, which sets voicePath on the booking, may
 * save the text, and then sends both. Sending with audioIncluded reads voicePath from the booking,
 * so the audio link has to be asked for first.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { isLesson, stands } from '../../database/bookings/status';
import { canObtainAudioFeedback } from '../../database/bookings/views';
import { layVoiceOver } from '../../hosted/voiceOver';
import { refuse } from '../../http/refusal';
import { originOf, signedInRider, signedInTrainer } from '../../http/request';
import type { Services } from '../../services';
import { ownBooking } from './access';
import { notify } from './notices';
import { BookingPath } from './schemas';

/**
 * Tests the start of the type: mimeOf('video') admits video/mp4 and turns down audio/mp4.
 */
const mimeOf = (kind: string) => Type.Object({ mime: Type.String({ pattern: `^${kind}/` }) });
const Feedback = Type.Object({ feedback: Type.String(), audioIncluded: Type.Boolean() });

/** The rider's video on its way in, and the trainer's words on their way back. */
export const feedback =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const { database, files } = services;

    app.get('/activities/feedback/uploadVideoUrl', { schema: { querystring: mimeOf('video') } }, async (request) => {
      const { id: riderId } = signedInRider(request);
      const { uploadPath, filePath } = files.createUploadLink(request.query.mime);
      const id = randomUUID();
      // The record exists before the file does. It keeps the rider's id so that the upload can be
      // matched to the same rider when it is redeemed.
      database.records.feedbackUploads.push({ id, riderId, filePath });
      return { uploadUrl: `${originOf(request)}${uploadPath}`, uploadedVideoId: id };
    });

    app.get(
      '/activities/feedback/:id/uploadAudioUrl',
      { schema: { params: Type.Object({ id: Type.String() }), querystring: mimeOf('audio') } },
      async (request) => {
        const booking = ownBooking(database, signedInTrainer(request), request.params);
        if (!canObtainAudioFeedback(booking)) throw refuse(400, 'OPERATION_NOT_ALLOWED');
        const { uploadPath, filePath } = files.createUploadLink(request.query.mime);
        // Set when the link is handed out, so a voicePath alone does not prove that a recording
        // arrived; sendFeedback asks for the file's size as well.
        booking.voicePath = filePath;
        return { uploadUrl: `${originOf(request)}${uploadPath}` };
      },
    );

    app.post('/activities/:type/:id/feedback', { schema: { params: BookingPath, body: Feedback } }, async (request) => {
      ownBooking(database, signedInTrainer(request), request.params).feedback = request.body.feedback;
      return {};
    });

    app.post(
      '/activities/:type/:id/sendFeedback',
      { schema: { params: BookingPath, body: Feedback } },
      async (request) => {
        const trainer = signedInTrainer(request);
        const booking = ownBooking(database, trainer, request.params);
        // A pending booking is refused even if it stands, so the trainer has to accept before
        // sending.
        if (!stands(booking) || booking.status === 'pending') throw refuse(400, 'OPERATION_NOT_ALLOWED');
        if (request.body.audioIncluded) {
          const { video, voicePath } = booking;
          if (!video || !voicePath || !(await files.sizeOf(voicePath))) throw refuse(400, 'NOTHING_UPLOADED');
          // A failed mix does not stop the sending: feedbackVideo then holds the path of the voice
          // alone. The text and the status are written after this await, so the refusals above
          // leave the booking as it was.
          booking.feedbackVideo = await layVoiceOver(files, video, voicePath).catch((error: unknown) => {
            request.log.warn(error, 'The rider gets the voice without the video.');
            return voicePath;
          });
        }
        booking.feedback = request.body.feedback;
        // A lesson keeps its status here, while feedback on a video is finished once it is sent.
        if (!isLesson(booking)) booking.status = 'finished';
        notify(services, trainer, 'feedbackGiven', [booking]);
        return {};
      },
    );
  };
