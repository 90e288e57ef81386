/*
 * Works out which parts of one trainer's slots are taken and which are free, and turns the free
 * parts into offers. The constructor does the reckoning once: standing bookings become lessons,
 * each lesson is tied to a slot it overlaps, and what lessons and pauses leave over becomes gaps.
 * The methods then filter those two lists without another look at the bookings, so a schedule has
 * to be built anew after a booking changes.
 */
import type { Database } from '../database';
import { minute } from '../time';
import type { Booking, LessonType, TimeSlot } from './records';
import { holds, lessonSpan, overlap, type Span, searchIn, spanOf, without, workingSpans } from './spans';
import { isLesson, stands } from './status';

/** A part of a time slot that no lesson takes. */
export interface Gap extends Span {
  slot: TimeSlot;
}

/** One rider's lesson, or the bookings of a group. */
export interface Lesson extends Span {
  first: Booking;
  bookings: Booking[];
  slot: TimeSlot | undefined;
}

/** What a rider may book: a time that is free, or a place in a group. */
export interface Offer extends Gap {
  participants: number;
}

interface Wish {
  riderId: string;
  type: LessonType;
  duration: number;
}

export const byStart = (one: Span, other: Span) => one.from - other.from;

function lessonsOf(database: Database, trainerId: string): Lesson[] {
  const lessons = new Map<string, Lesson>();
  for (const booking of database.records.bookings) {
    if (booking.trainerId !== trainerId || !isLesson(booking) || !stands(booking)) continue;
    // Group bookings of this trainer with the same date text share one lesson; any other booking
    // is a lesson of its own.
    const key = booking.isGroupTraining ? booking.date : booking.id;
    const { from, to } = lessonSpan(booking);
    const lesson = lessons.get(key) ?? { from, to, first: booking, bookings: [], slot: undefined };
    lesson.bookings.push(booking);
    // A group lasts as long as its longest booking: 45 and 60 minutes from 18:00 give a lesson
    // until 19:00.
    lesson.to = Math.max(lesson.to, to);
    lessons.set(key, lesson);
  }
  return [...lessons.values()].sort(byStart);
}

/** A trainer's slots and lessons at the moment of one request. */
export class Schedule {
  readonly lessons: Lesson[];
  readonly gaps: Gap[];

  constructor(database: Database, trainerId: string) {
    this.lessons = lessonsOf(database, trainerId);
    // `searchIn` needs its list in order of start, which `lessonsOf` has already seen to.
    const during = searchIn(this.lessons);
    const slots = database.records.timeSlots.filter((slot) => slot.trainerId === trainerId);

    for (const slot of slots) {
      // The first overlapping slot keeps the lesson. One outside all slots stays without, and
      // `groupsFor` then doesn't offer it.
      for (const lesson of during(spanOf(slot))) lesson.slot ??= slot;
    }
    this.gaps = slots
      .flatMap((slot) =>
        workingSpans(slot)
          .flatMap((span) => without(span, during(span)))
          .map((span) => ({ ...span, slot })),
      )
      .sort(byStart);
  }

  lessonsDuring(spans: Span[]): Lesson[] {
    return this.lessons.filter((lesson) => spans.some((span) => overlap(span, lesson)));
  }

  gapsDuring(spans: Span[]): Gap[] {
    return this.gaps.filter((gap) => spans.some((span) => overlap(span, gap)));
  }

  /**
   * Only what lessons leave over of a closed slot counts here, because the question goes to the
   * gaps.
   */
  isBlocked(span: Span): boolean {
    return this.gapsDuring([span]).some(({ slot }) => !slot.available);
  }

  freeAhead(): Gap[] {
    const now = Date.now();
    return this.gaps.filter(({ slot, to }) => slot.available && to > now);
  }

  /** Free time is cut into lessons of the wished length, since a rider books an entry from its start. */
  offersFor(wish: Wish): Offer[] {
    // Whole lessons only: a gap from 9:00 to 12:00 gives three offers of 50 minutes, and the last
    // half hour is left out.
    const length = wish.duration * minute;
    const free = this.gapsFor(wish).flatMap(({ from, to, slot }) =>
      Array.from({ length: Math.floor((to - from) / length) }, (_, index) => ({
        from: from + index * length,
        to: from + (index + 1) * length,
        slot,
        participants: 0,
      })),
    );
    const now = Date.now();
    // The cuts are counted from the start of the gap, not from now. At 9:50 a gap from 9:00 to
    // 12:00 still offers the hours at 10:00 and 11:00.
    return [...free, ...this.groupsFor(wish)].filter(({ from }) => from > now).sort(byStart);
  }

  /** The slot that has room for the wish at that time. */
  slotFor(wish: Wish, span: Span): TimeSlot | undefined {
    // A group is joined only at its exact start. In a gap the wish may begin anywhere, as long as
    // the gap holds all of it.
    const group = this.groupsFor(wish).find(({ from }) => from === span.from);
    return (group ?? this.gapsFor(wish).find((gap) => holds(gap, span)))?.slot;
  }

  private gapsFor({ type }: Wish): Gap[] {
    return this.freeAhead().filter(({ slot }) => slot.trainingTypes.includes(type));
  }

  private groupsFor({ riderId, type, duration }: Wish): Offer[] {
    return this.lessons.flatMap(({ from, to, first, bookings, slot }) => {
      const isAlike = first.isGroupTraining && first.type === type && first.duration === duration;
      // Pending bookings take a place too, since `lessonsOf` keeps all that stand.
      const hasRoom = slot?.available && bookings.length < slot.maxParticipant;
      const isMember = bookings.some((booking) => booking.riderId === riderId);
      return isAlike && hasRoom && !isMember ? [{ from, to, slot, participants: bookings.length }] : [];
    });
  }
}
