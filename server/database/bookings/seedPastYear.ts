/*
 * Generates finished bookings by stepping back from each student's last day at a fixed interval.
 * Types and feedback texts are taken in turn from two lists, and nothing is random, so the same
 * clock gives the same bookings and ids.
 */
import { friendId, horseIds, riderId, studentIds, trainerId } from '../seedIds';
import { newBooking } from './newBooking';
import type { Booking, BookingType } from './records';
import { type SeedClock, seedArena, seedClip } from './seedClock';

/** Each rides at an hour of their own, so no two lessons meet. */
const students = [
  { riderId, horseId: horseIds.saga, lastDay: -2, everyDays: 14, times: 26, hours: 9, duration: 45 },
  { riderId: friendId, horseId: horseIds.max, lastDay: -5, everyDays: 21, times: 14, hours: 10, duration: 45 },
  { riderId: studentIds.karin, horseId: null, lastDay: -3, everyDays: 7, times: 52, hours: 11, duration: 60 },
  { riderId: studentIds.jonas, horseId: null, lastDay: -4, everyDays: 14, times: 20, hours: 14, duration: 60 },
  { riderId: studentIds.ebba, horseId: null, lastDay: -6, everyDays: 7, times: 18, hours: 16, duration: 30 },
  { riderId: studentIds.tove, horseId: null, lastDay: -8, everyDays: 28, times: 13, hours: 17, duration: 45 },
];

/**
 * Seven types and five texts have no common divisor, so a pairing comes back only after 35
 * lessons.
 */
const types: BookingType[] = [
  'traditional_training',
  'training',
  'traditional_training',
  'feedback',
  'traditional_training',
  'training',
  'traditional_training',
];

const feedbacks = [
  'A steadier rhythm than last time. Keep riding transitions on the circle, ten on each rein.',
  'Your hands were much quieter today. Look up earlier in the turns, and let the outside rein do the work: the shoulder then stays where you want it.',
  null,
  'Good canter on the left rein. On the right, prepare with a half halt and ask only once.',
  null,
];

/** The trainer's finished work, for the history, the invoices and the statistics. */
export const seedPastYear = ({ at }: SeedClock): Booking[] =>
  students.flatMap(({ lastDay, everyDays, times, hours, duration, ...student }, place) =>
    Array.from({ length: times }, (_, index) => {
      // The first student's 26th lesson has index 25 and falls on day -2 - 25 * 14 = -352. The
      // earliest of all is day -360, so the whole stays within a year.
      const day = lastDay - index * everyDays;
      // Adding the place shifts the start for each student, so that they don't all have the same
      // type at the same index. Place 2 and index 1 give entry 3, a feedback.
      const type = types[(index + place) % types.length] ?? 'training';
      const feedback = feedbacks[(index + place) % feedbacks.length] ?? null;
      // The last spread has to follow the fields it replaces. It gives a feedback its clip and
      // makes sure of a text, where a lesson may go without one.
      return newBooking({
        ...student,
        id: `seeded-past-${place}-${index}`,
        trainerId,
        type,
        status: 'finished',
        date: at(day, hours),
        createdAt: at(day - 7, 20),
        duration,
        location: type === 'traditional_training' ? seedArena : '',
        feedback,
        ...(type === 'feedback' && { duration: 0, video: seedClip, feedback: feedback ?? feedbacks[0] }),
      });
    }),
  );
