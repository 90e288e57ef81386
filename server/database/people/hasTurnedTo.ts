import { authorOf } from '../../hosted/documentRules';
import type { Database } from '../database';

/**
 * Whether the rider has asked the trainer for a lesson, accepted one or written: only then do the two know each other.
 * What the trainer does shows nothing: anybody can propose a lesson, open a chat or send an analysis.
 */
export const hasTurnedTo = ({ records }: Database, trainerId: string, riderId: string) =>
  records.bookings.some(
    (booking) => booking.riderId === riderId && booking.trainerId === trainerId && !booking.isOneSided,
  ) ||
  Object.values(records.documents[`chats/${trainerId}_${riderId}/messages`] ?? {}).some(
    (message) => authorOf(message) === riderId,
  );
