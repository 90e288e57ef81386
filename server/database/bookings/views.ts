/*
 * Turns a stored booking into the record that the app reads, joined with both accounts, the horse,
 * the invoice and the rider's cards. Pictures and videos go through `addressOf` for the reader at
 * hand. The record also carries what follows from the booking, such as whether audio feedback can
 * be had, and how much of the rider's contact details the trainer's side may see.
 */
import type { Database } from '../database';
import { covers } from '../payments/invoices';
import { hasTurnedTo } from '../people/hasTurnedTo';
import type { Account } from '../people/records';
import { addressOf, photoAltSizes, type Reader } from '../views';
import type { Booking } from './records';

/**
 * A path on this server counts whatever its ending. Elsewhere the ending decides, in either case
 * and also before a query: `ride.MP4?x=1` is a file, while `/watch/ride` on another host is a
 * page.
 */
const isVideoFile = (video: string) => video.startsWith('/') || /\.(mp4|m4v|mov)([?#]|$)/i.test(video);

export const canObtainAudioFeedback = ({ type, status, video }: Booking) =>
  type === 'feedback' && status === 'accepted' && video !== undefined && isVideoFile(video);

/** A draft doesn't count: its booking can still be invoiced, or removed. */
export const invoiceOf = (database: Database, { id }: Booking) =>
  database.records.invoices.find((invoice) => invoice.status !== 'Draft' && covers(invoice, id));

/** A booking as the app reads it. A party who has closed their account is left without a name. */
export function activityRecord(database: Database, booking: Booking, reader: Reader) {
  const { trainerId, riderId, video, feedbackVideo } = booking;
  const [trainer, rider] = [database.account(trainerId), database.account(riderId)];
  const horse = database.records.horses.find(({ id }) => id === booking.horseId);
  const invoice = invoiceOf(database, booking);
  // In a one-sided booking the rider's email and phone are left out unless the rider has turned to
  // this trainer; name and photo stay. Details entered with the booking go before those of the
  // account, but without an account neither is given.
  const knownRider = !booking.isOneSided || hasTurnedTo(database, trainerId, riderId) ? rider : undefined;
  const photoOf = (account?: Account) => addressOf(account?.photo?.path ?? null, reader) ?? undefined;
  // Fields that are undefined drop out of the JSON, which is why a null series id is turned into
  // undefined.
  return {
    id: booking.id,
    type: booking.type,
    status: booking.status,
    date: booking.date,
    duration: booking.duration,
    trainerId,
    trainerName: trainer?.name ?? '',
    trainerPhoto: photoOf(trainer),
    trainerEmail: trainer?.email,
    trainerPhone: trainer?.phone,
    riderId,
    riderName: rider?.name ?? '',
    riderPhoto: photoOf(rider),
    riderEmail: knownRider && (booking.riderEmail || knownRider.email),
    riderPhone: knownRider && (booking.riderPhone || knownRider.phone),
    riderMessage: booking.riderMessage,
    trainerMessage: booking.trainerMessage,
    location: booking.location,
    horseName: horse?.name,
    horsePhotoAltSizes: horse && photoAltSizes(horse.photo, reader),
    isGroupTraining: booking.isGroupTraining,
    isReversedBooking: booking.isReversedBooking,
    trainingSeriesId: booking.trainingSeriesId ?? undefined,
    sessionId: `lesson-${booking.id}`,
    hasInvoice: invoice !== undefined,
    invoiceStatus: invoice?.status,
    riderHasPaymentMethod: database.records.cards.some((card) => card.riderId === riderId),
    canObtainAudioFeedback: canObtainAudioFeedback(booking),
    feedback: booking.feedback,
    video: video && addressOf(video, reader),
    videoPlaybackHint: video && !isVideoFile(video) ? 'html' : undefined,
    feedbackVideo: feedbackVideo && addressOf(feedbackVideo, reader),
  };
}
