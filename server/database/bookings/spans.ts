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

export const overlap = (one: Span, other: Span) => one.from < other.to && other.from < one.to;

export const holds = (outer: Span, inner: Span) => outer.from <= inner.from && inner.to <= outer.to;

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
