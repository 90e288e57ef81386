import { randomUUID } from 'node:crypto';
import { refuse } from '../../http/refusal';
import type { Services } from '../../services';
import type { Database } from '../database';
import { type HorseRight, horseFor } from '../horses/access';
import { addDays, localTimeOf, midnightOf } from '../localTime';
import type { Account } from '../people/records';
import type { HorseEvent } from './records';

type Essentials = Pick<HorseEvent, 'horseId' | 'eventType' | 'start' | 'duration' | 'trainingType'>;

export const newEvent = (fields: Essentials & Partial<HorseEvent>): HorseEvent => ({
  id: randomUUID(),
  timeUnspecified: false,
  comment: '',
  privateNotes: '',
  surfaces: [],
  packingList: null,
  recurrence: null,
  reminderSettings: null,
  completedQuestionnaire: {},
  ...fields,
});

/** Refuses whoever may not see the event's horse, or lacks the right. */
export function eventFor(database: Database, eventId: string, account: Account, right?: HorseRight): HorseEvent {
  const event = database.records.horseEvents.find(({ id }) => id === eventId);
  if (!event) throw refuse(404, 'EVENT_DOES_NOT_EXIST');
  horseFor(database, event.horseId, account, right);
  return event;
}

export const byStart = (one: HorseEvent, other: HorseEvent) =>
  Number(one.start > other.start) - Number(one.start < other.start);

/** There, every midnight from Hawaii to New Zealand lies in the day that it begins. */
const easternmostZone = 'Etc/GMT-13';

/** An event without a time keeps its day in every time zone, though it starts with that day's midnight in one. */
export function dayOf(
  { start, timeUnspecified }: Pick<HorseEvent, 'start' | 'timeUnspecified'>,
  timeZone: string,
): string {
  const { day, minutes } = localTimeOf(start, timeZone);
  return timeUnspecified && minutes > 0 ? localTimeOf(start, easternmostZone).day : day;
}

/** Tells whether an event lies on one of the days from `firstDay` to `lastDay`, both whole. */
export function onDays(firstDay: string, lastDay: string, timeZone: string) {
  const [from, until] = [midnightOf(firstDay, timeZone), midnightOf(addDays(lastDay, 1), timeZone)];
  return (event: HorseEvent) => {
    if (!event.timeUnspecified) return event.start >= from && event.start < until;
    const day = dayOf(event, timeZone);
    return day >= firstDay && day <= lastDay;
  };
}

/** Their files and routes go with them. */
export async function removeEvents({ database, files }: Pick<Services, 'database' | 'files'>, events: HorseEvent[]) {
  const { records } = database;
  const gone = new Set(events.map(({ id }) => id));
  const attachments = records.eventAttachments.filter(({ eventId }) => gone.has(eventId));
  records.horseEvents = records.horseEvents.filter(({ id }) => !gone.has(id));
  const stays = ({ eventId }: { eventId: string }) => !gone.has(eventId);
  records.eventAttachments = records.eventAttachments.filter(stays);
  records.rides = records.rides.filter(stays);
  records.rideShareLinks = records.rideShareLinks.filter(stays);
  for (const analysis of records.rideAnalyses) {
    if (analysis.eventId && gone.has(analysis.eventId)) analysis.eventId = null;
  }
  await Promise.all(attachments.map(({ filePath }) => files.remove(filePath)));
}
