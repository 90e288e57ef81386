/*
 * Builds the seeded bookings and time slots, with all moments counted from `now`. The slots come
 * first, because the lessons with other trainers take their start and place from them. The
 * bookings of the trainer behind `trainerId` come from a table of rows around today and from the
 * generated past year. The rows and the patterns in `seedSlots` fit each other by day and hour, so
 * a change to one may need a change to the other.
 */
import { localTimeOf } from '../localTime';
import type { Account } from '../people/records';
import { friendId, horseIds, partnerExpertId, riderId, secondTrainerId, studentIds, trainerId } from '../seedIds';
import { day } from '../time';
import { newBooking } from './newBooking';
import type { Booking, BookingRecords, TimeSlot } from './records';
import { type SeedClock, seedArena, seedClip, seedClock, seedTimeZone } from './seedClock';
import { seedPastYear } from './seedPastYear';
import { seedSlots } from './seedSlots';

export function seedBookings(accounts: Account[], now: number): BookingRecords {
  const clock = seedClock(now);
  const trainers = accounts.filter(({ type }) => type === 'Trainer');
  const timeSlots = seedSlots(trainers, clock);
  return {
    bookings: [...seedPastYear(clock), ...aroundToday(clock), ...withOtherTrainers(trainers, timeSlots, now)],
    timeSlots,
    feedbackUploads: [],
  };
}

/** In two or three hours, but never at night. */
function soonOf({ now, at }: SeedClock): string {
  // At 14:20 the hour is rounded up to 15 and becomes 17:00. After 19:00 the sum passes 21, so the
  // lesson moves to 8:00 tomorrow, where its 45 minutes end before the accepted one at 9:00. At
  // 3:00 the sum is 5, which is raised to 8.
  const hours = Math.ceil(localTimeOf(now, seedTimeZone).minutes / 60) + 2;
  return hours > 21 ? at(1, 8) : at(0, Math.max(hours, 8));
}

/** Unless a row says otherwise: an accepted face-to-face lesson that the rider asked the trainer for. */
function aroundToday(clock: SeedClock): Booking[] {
  const { now, at } = clock;
  const digital = { type: 'training', location: '' } as const;
  const proposal = { isReversedBooking: true, horseId: null };
  // The shared series id ties the two weekly proposals together.
  const weeklyProposal = { ...proposal, status: 'pending', trainingSeriesId: 'seeded-series' } as const;
  // All three group rows need this very date, since `Schedule` joins group bookings by it. It
  // falls into the group slot of `seedSlots`, from 18:00 to 19:00 on day 3. They take three of its
  // four places, the pending one included, so one is left to book.
  const group = { date: at(3, 18), duration: 60, isGroupTraining: true };
  // Feedback is no lesson for `isLesson`, so these rows take no time from the trainer's slots.
  const feedback = { type: 'feedback', duration: 0, location: '', video: seedClip } as const;
  // The null takes away the default horse, Saga, which the common fields below would otherwise
  // give to a student.
  const student = (id: string) => ({ riderId: id, horseId: null });

  // The key of a row becomes part of its booking's id, and its position decides how long ago it
  // was created. Only the date is required, as the common fields below fill in the rest.
  const rows: Record<string, Partial<Booking> & Pick<Booking, 'date'>> = {
    soon: { ...digital, date: soonOf(clock) },
    accepted: { date: at(1, 9), riderMessage: 'Can we work on the right rein?', trainerMessage: 'Gladly. See you!' },
    request: {
      date: at(2, 9),
      status: 'pending',
      riderMessage: 'Bella has never jumped a course.',
      horseId: horseIds.bella,
    },
    'second-request': { date: at(7, 9), status: 'pending' },
    'third-request': { date: at(14, 9), status: 'pending' },
    proposal: { ...weeklyProposal, date: at(4, 9), trainerMessage: 'Two mornings of canter work?' },
    'second-proposal': { ...weeklyProposal, date: at(11, 9), trainerMessage: 'Two mornings of canter work?' },
    'accepted-proposal': { ...digital, isReversedBooking: true, isOneSided: false, date: at(5, 9) },
    'declined-proposal': { ...proposal, date: at(10, 9), status: 'declined', riderMessage: 'We compete that day.' },
    declined: { date: at(6, 9), status: 'declined', trainerMessage: 'I judge a show that morning, sorry.' },
    cancelled: { date: at(8, 9), status: 'cancelled', riderMessage: 'The farrier comes then.' },
    'past-cancelled': { date: at(-9, 9), status: 'cancelled', riderMessage: 'Saga has lost a shoe.' },
    group,
    'group-friend': { ...group, riderId: friendId, horseId: horseIds.max, status: 'pending' },
    'group-student': { ...group, ...student(studentIds.karin) },
    feedback: { ...feedback, date: at(5, 12), riderMessage: 'How does my seat look in the walk?' },
    'feedback-request': {
      ...feedback,
      date: at(9, 12),
      status: 'pending',
      video: 'https://example.com/watch/saga-at-the-show',
      riderMessage: 'Our first dressage test. Where do we lose marks?',
    },
    'given-feedback': {
      ...feedback,
      date: at(-6, 12),
      createdAt: at(-14, 20),
      status: 'finished',
      riderMessage: 'Is she going forward enough?',
      feedback: 'A lovely, even tempo. Sit a little taller and let her stretch into the rein.',
      feedbackVideo: seedClip,
    },
    'student-tomorrow': { ...student(studentIds.jonas), date: at(1, 11), duration: 60 },
    'student-digital': { ...student(studentIds.ebba), ...digital, date: at(6, 11), duration: 30 },
    'second-trainer': {
      ...digital,
      trainerId: secondTrainerId,
      date: at(2, 11),
      duration: 60,
      horseId: horseIds.bella,
    },
    expert: {
      ...digital,
      trainerId: partnerExpertId,
      date: at(4, 15),
      duration: 30,
      horseId: null,
      location: 'Uppsala',
    },
  };

  // The row is spread last so that it wins over the common fields, as with the `createdAt` of the
  // given feedback. Otherwise the creation lies one to ten days back: one day for the first row,
  // ten for the tenth, and one again for the eleventh.
  return Object.entries(rows).map(([name, row], index) =>
    newBooking({
      id: `seeded-${name}`,
      trainerId,
      riderId,
      horseId: horseIds.saga,
      type: 'traditional_training',
      status: 'accepted',
      duration: 45,
      location: seedArena,
      createdAt: new Date(now - (1 + (index % 10)) * day).toISOString(),
      ...row,
    }),
  );
}

/** Gives the ranking of the most booked something to count. */
function withOtherTrainers(trainers: Account[], slots: TimeSlot[], now: number): Booking[] {
  // Students take turns across all these trainers, as the index runs on from one trainer to the
  // next. That also keeps the ids distinct.
  const students = Object.values(studentIds);
  // Each other trainer gets up to five lessons, beginning with their third slot. With 8
  // `otherLikes` the remainder is 2, so the third and fourth slots are taken; with 6 it is 0 and
  // none is.
  return trainers
    .filter(({ id }) => id !== trainerId)
    .flatMap(({ id, otherLikes }) => slots.filter((slot) => slot.trainerId === id).slice(2, 2 + (otherLikes % 6)))
    .map((slot, index) =>
      newBooking({
        id: `seeded-elsewhere-${index}`,
        trainerId: slot.trainerId,
        riderId: students[index % students.length] ?? friendId,
        type: 'traditional_training',
        status: 'accepted',
        date: slot.start,
        duration: 60,
        location: slot.location,
        createdAt: new Date(now - (index % 6) * day).toISOString(),
      }),
    );
}
