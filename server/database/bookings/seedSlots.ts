/*
 * Lays out the trainers' time slots from today up to 56 days ahead. Each trainer gets a few
 * patterns, each pattern becomes a series, and each of its days becomes one slot.
 */
import { weekdayOf } from '../localTime';
import type { Account } from '../people/records';
import { trainerId } from '../seedIds';
import type { TimeSlot } from './records';
import { type SeedClock, seedArena, seedTimeZone } from './seedClock';

const daysAhead = 56;

/**
 * Whatever a pattern holds beyond its name, hours and days goes into the slot unchanged and
 * replaces the default there.
 */
type Pattern = { name: string; from: number; to: number; firstDay: number; everyDays: 1 | 7 } & Partial<TimeSlot>;

/** Counted from today and not by weekdays, so that the seed looks the same on every day. */
function patternsOf({ id }: Account, place: number): Pattern[] {
  // The remainder spreads the other trainers over three days: place 4 has mornings from day 2 and
  // afternoons from day 5.
  if (id !== trainerId) {
    return [
      { name: 'morning', from: 9, to: 12, firstDay: 1 + (place % 3), everyDays: 7 },
      { name: 'afternoon', from: 15, to: 18, firstDay: 4 + (place % 3), everyDays: 7 },
    ];
  }
  // These hours don't overlap, so no two slots of this trainer meet. The group's day and hour are
  // those of the group rows in `seedBookings`.
  return [
    { name: 'morning', from: 9, to: 12, firstDay: 0, everyDays: 1, location: seedArena },
    {
      name: 'group',
      from: 18,
      to: 19,
      firstDay: 3,
      everyDays: 7,
      location: seedArena,
      message: 'Pole work in a small group.',
      trainingTypes: ['traditional_training'],
      participantType: 'group',
      maxParticipant: 4,
    },
    { name: 'blocked', from: 14, to: 16, firstDay: 4, everyDays: 7, location: seedArena, available: false },
  ];
}

export function seedSlots(trainers: Account[], { at, dayIn }: SeedClock): TimeSlot[] {
  const lastDay = dayIn(daysAhead);
  return trainers.flatMap((trainer, place) =>
    patternsOf(trainer, place).flatMap(({ name, from, to, firstDay, everyDays, ...fields }) => {
      const seriesId = `seeded-slot-${place}-${name}`;
      // The patterns count from today, so the weekday of a weekly series has to be worked out for
      // its repetition to match its days.
      const weekdays = everyDays === 1 ? [0, 1, 2, 3, 4, 5, 6] : [weekdayOf(dayIn(firstDay))];
      // The added one is the first day itself. From day 3 by weeks that is 53 / 7, rounded down to
      // 7, plus 1: eight slots, the last on day 52.
      const count = Math.floor((daysAhead - firstDay) / everyDays) + 1;
      const days = Array.from({ length: count }, (_, index) => firstDay + index * everyDays);
      return days.map(
        (day): TimeSlot => ({
          id: `${seriesId}-${day}`,
          trainerId: trainer.id,
          start: at(day, from),
          end: at(day, to),
          pause: null,
          trainingTypes: ['traditional_training', 'training'],
          location: trainer.city,
          message: '',
          available: true,
          participantType: 'individual',
          maxParticipant: 1,
          timeZone: seedTimeZone,
          series: { id: seriesId, repetition: { unit: 'week', interval: 1, weekdays, lastDay } },
          ...fields,
        }),
      );
    }),
  );
}
