/*
 * Turns stretches of a trainer's schedule into calendar entries, with free time and lessons in
 * nearly the same shape. Both get their date, start and length from `timesOf`, which tells them in
 * the time zone passed in. `conflictEntries` reuses both, lessons first.
 */
import type { Database } from '../database';
import { localTimeOf } from '../localTime';
import { minute } from '../time';
import type { Gap, Lesson, Offer } from './schedule';
import type { Span } from './spans';

const twoDigits = (value: number) => String(value).padStart(2, '0');

function timesOf({ from, to }: Span, timeZone: string) {
  // The day and the minutes come from the same local time, so a start near midnight gets the right
  // date. 545 minutes become 09:05:00.
  const { day, minutes } = localTimeOf(from, timeZone);
  return {
    date: day,
    startTime: `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}:00`,
    slotDuration: Math.round((to - from) / minute),
  };
}

/**
 * The times are the gap's but the id is the slot's, so gaps left in the same slot share an id. A
 * plain gap has no participants and counts 0.
 */
export function slotEntry(gap: Gap | Offer, timeZone: string) {
  const { id, available, trainingTypes, participantType, maxParticipant, message, location } = gap.slot;
  return {
    id,
    timeSlotId: id,
    ...timesOf(gap, timeZone),
    slotStatus: available ? 'Empty' : 'Blocked',
    trainingTypes,
    participantType,
    participants: 'participants' in gap ? gap.participants : 0,
    maxParticipant,
    message,
    location,
  };
}

/** For the trainer's eyes alone: it names the rider. */
export function lessonEntry(database: Database, lesson: Lesson, timeZone: string) {
  // One pending booking is enough to show a whole group as pending. The slot can be missing, which
  // leaves its id undefined and, for a group, also the message and the maximum.
  const { first, bookings, slot } = lesson;
  const isGroup = first.isGroupTraining;
  return {
    id: first.id,
    timeSlotId: slot?.id,
    ...timesOf(lesson, timeZone),
    slotStatus: bookings.some(({ status }) => status === 'pending') ? 'Pending' : 'Booked',
    trainingTypes: [first.type],
    participantType: isGroup ? 'group' : 'individual',
    participants: bookings.length,
    maxParticipant: isGroup ? slot?.maxParticipant : 1,
    message: isGroup ? slot?.message : first.riderMessage,
    location: first.location,
    riderName: isGroup ? undefined : database.account(first.riderId)?.name,
    isReversedBooking: first.isReversedBooking,
  };
}

/** What stands in the way of a write. Unlike a calendar's, these entries tell their times in UTC. */
export const conflictEntries = (database: Database, lessons: Lesson[], gaps: Gap[]) => [
  ...lessons.map((lesson) => lessonEntry(database, lesson, 'UTC')),
  ...gaps.map((gap) => slotEntry(gap, 'UTC')),
];
