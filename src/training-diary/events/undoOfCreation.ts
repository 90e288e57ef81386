import { dequal } from 'dequal/lite';
import {
  getHorseEvent,
  getHorseEventsForSpecificHorses,
  type HorseEventRecord,
  type HorseEventWriteBody,
  ignoreGone,
  removeHorseEvent,
  removeHorseEventsSequence,
} from '@/core/api';
import { dateToYyyyMmDd } from '@/core/format';

/** Missing and empty count as the same: a field that the person may not see is either, depending on the horse. */
const isMadeOfSameBody = (body: HorseEventWriteBody, one: HorseEventRecord, other: HorseEventRecord) =>
  Object.keys(body).every((field) => dequal(Reflect.get(one, field) || null, Reflect.get(other, field) || null));

/** The server makes an event for each horse and names the first alone: the others are looked up in its day. */
const findEventsOfOtherHorses = async (body: HorseEventWriteBody, first: HorseEventRecord) => {
  const missing = new Set(body.horsesIds.filter((id) => id !== first.horseId));
  if (missing.size === 0) return [];
  const day = dateToYyyyMmDd(first.start);
  const { events } = await getHorseEventsForSpecificHorses({ fromInclusive: day, toInclusive: day }, [...missing]);
  const found: string[] = [];
  for (const { id, horseId, start } of events) {
    if (!missing.has(horseId) || Date.parse(start) !== Date.parse(first.start)) continue;
    const { data: event } = await getHorseEvent(id);
    if (event.attachments?.length || !isMadeOfSameBody(body, first, event)) continue;
    // Of two that are alike in everything, one stays.
    missing.delete(horseId);
    found.push(id);
  }
  return found;
};

/** Gives what deletes all that one save has made. After a failure it may be called again, and goes on from there. */
export const undoOfCreation = (body: HorseEventWriteBody, first: HorseEventRecord) => {
  const remove = 'recurrence' in body && body.recurrence ? removeHorseEventsSequence : removeHorseEvent;
  let left: string[] | undefined;
  return async () => {
    left ??= [first.id, ...(await findEventsOfOtherHorses(body, first))];
    for (const id of left) {
      await remove(id).catch(ignoreGone);
      left = left.filter((other) => other !== id);
    }
  };
};
