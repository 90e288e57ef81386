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
  // A series of its own would lie beside the one that it belongs to, and double the days that both have.
  const changesAlone = event.recurrence !== null && !reach.laterToo;

  if (changesAlone || isDeepStrictEqual(changed.recurrence, event.recurrence)) {
    const move = reach.laterToo && changes.start ? movedLike(event, changes.start, reach.timeZone) : null;
    for (const each of [event, ...later]) Object.assign(each, changes, move?.(each));
    if (!event.recurrence) event.seriesId = undefined;
    return;
  }

  // Another recurrence: the series begins anew here.
  const seriesId = event.seriesId ?? randomUUID();
  const first = { ...changed, seriesId: changed.recurrence ? seriesId : undefined };
  database.records.horseEvents.push(...repetitionsOf(first, reach.timeZone));
  Object.assign(event, first);
  await removeEvents(services, later);
}
