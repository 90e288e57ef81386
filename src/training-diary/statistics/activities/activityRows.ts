import type { HorseEventSummary } from '@/core/api';
import { formatDayTitle } from '@/core/format';

/** A day's title, or an event. */
export type ActivityRow = string | HorseEventSummary;

/** Each page groups all events anew, and writing thousands of dates again would stall the scrolling. */
const knownDays = new WeakMap<HorseEventSummary, string>();

const dayOf = (event: HorseEventSummary) => {
  const day = knownDays.get(event) ?? formatDayTitle(event.start);
  knownDays.set(event, day);
  return day;
};

/** Each day where it first occurs, followed by all its events. */
export const activityRows = (events: readonly HorseEventSummary[]): ActivityRow[] => {
  const days = new Map<string, ActivityRow[]>();
  for (const event of events) {
    const day = dayOf(event);
    const rows = days.get(day);
    if (rows) rows.push(event);
    else days.set(day, [day, event]);
  }
  return [...days.values()].flat();
};
