/*
 * Calculates with spans of time as plain numbers, for slots, pauses and lessons alike. ISO texts
 * are parsed on the way in, and `isoOf` turns a moment back into one.
 */
import type { Booking, TimeSlot } from './records';
import { endOf } from './status';

/** In milliseconds; the end is not part of it. */
export interface Span {
  from: number;
  to: number;
}

export const spanOf = ({ start, end }: { start: string; end: string }): Span => ({
  from: Date.parse(start),
  to: Date.parse(end),
});

export const lessonSpan = (lesson: Pick<Booking, 'date' | 'duration'>): Span => ({
  from: Date.parse(lesson.date),
  to: endOf(lesson),
});

/**
 * Spans that only touch don't overlap: 9 to 10 and 10 to 11 can both be booked.
 */
export const overlap = (one: Span, other: Span) => one.from < other.to && other.from < one.to;

/** Finds those that overlap a span, without a look at each of some years' thousands. `sorted` is by start. */
export function searchIn<Item extends Span>(sorted: Item[]) {
  // An overlapping item starts at most this much before the span. With a longest of 8, a search
  // for 6 to 7 looks at starts from -2 to before 7. It is measured once, so the list must not
  // change afterwards.
  const longest = sorted.reduce((most, { from, to }) => Math.max(most, to - from), 0);
  // Halves the range until it has the number of items that start before the moment.
  const countBefore = (moment: number) => {
    let [low, high] = [0, sorted.length];
    while (low < high) {
      const middle = Math.floor((low + high) / 2);
      if ((sorted[middle]?.from ?? moment) < moment) low = middle + 1;
      else high = middle;
    }
    return low;
  };
  return (span: Span) =>
    sorted.slice(countBefore(span.from - longest), countBefore(span.to)).filter((item) => overlap(item, span));
}

export const holds = (outer: Span, inner: Span) => outer.from <= inner.from && inner.to <= outer.to;

/**
 * 9 to 12 without 10 to 11 leaves 9 to 10 and 11 to 12. Empty pieces are dropped.
 */
export const without = (span: Span, gaps: Span[]): Span[] =>
  gaps.reduce(
    (rest, gap) =>
      rest.flatMap((part) =>
        overlap(part, gap)
          ? [
              { from: part.from, to: gap.from },
              { from: gap.to, to: part.to },
            ].filter(({ from, to }) => from < to)
          : [part],
      ),
    [span],
  );

/** Before and after its pause. */
export const workingSpans = (slot: TimeSlot) => without(spanOf(slot), slot.pause ? [spanOf(slot.pause)] : []);

export const isoOf = (moment: number) => new Date(moment).toISOString();
