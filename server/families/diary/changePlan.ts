import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import { removeEvents } from '../../database/diary/events';
import type { HorseEvent } from '../../database/diary/records';
import { laterInSeries, movedLike, repetitionsOf } from '../../database/diary/series';
import type { Services } from '../../services';
import { checkReminder } from './eventBodies';

interface Reach {
  /** The later events of the series change too. The earlier ones never do. */
  laterToo: boolean;
  timeZone: string;
}

/** Whatever can be refused is refused before anything has changed. */
export async function changePlan(services: Services, event: HorseEvent, changes: Partial<HorseEvent>, reach: Reach) {
  const { database } = services;
  const changed = { ...event, ...changes };
  checkReminder(changed);
  const later = reach.laterToo ? laterInSeries(database, event) : [];

  if (isDeepStrictEqual(changed.recurrence, event.recurrence)) {
    const move = reach.laterToo && changes.start ? movedLike(event.start, changes.start, reach.timeZone) : null;
    for (const each of [event, ...later]) Object.assign(each, changes, move?.(each));
    return;
  }

  // Another recurrence: the series begins anew here. An event that changes alone leaves its series for that.
  const seriesId = (reach.laterToo && event.seriesId) || randomUUID();
  const first = { ...changed, seriesId: changed.recurrence ? seriesId : undefined };
  database.records.horseEvents.push(...repetitionsOf(first, reach.timeZone));
  Object.assign(event, first);
  await removeEvents(services, later);
}
