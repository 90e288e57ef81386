import dayjs from 'dayjs';
import { getUtcDateTime } from '@/core/format';
import type { HorseEventSummary } from './records';

/** Between Hawaii and New Zealand's summer time, every midnight moved by so much lies in its own day in UTC. */
const HOURS_TO_EASTERNMOST_ZONE = 13;

/**
 * An event without a time belongs to a calendar day, but the server keeps the midnight with which that day began where
 * the event was written. Here it begins with the same day, and not on the evening before.
 */
export const inItsOwnDay = <Event extends Pick<HorseEventSummary, 'start' | 'timeUnspecified'>>(
  event: Event,
): Event => {
  if (!event.timeUnspecified) return event;
  const start = dayjs(event.start);
  if (start.isSame(start.startOf('day'))) return event;
  const day = start.add(HOURS_TO_EASTERNMOST_ZONE, 'hour').toISOString().slice(0, 10);
  return { ...event, start: getUtcDateTime(day, '00:00') };
};

export const inTheirOwnDays = <Answer extends { events: HorseEventSummary[] }>(answer: Answer): Answer => ({
  ...answer,
  events: answer.events.map(inItsOwnDay),
});
