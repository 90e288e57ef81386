import { dequal } from 'dequal/lite';
import type { HorseEventRecord, HorseEventWriteBody } from '@/core/api';
import { timeZoneName } from '@/core/i18n';
import { startingValues } from '../event-form/eventValues';
import { writeStart } from '../event-form/writeBody';

type Patch<Body> = Partial<Omit<Body, 'newAttachments' | 'removedAttachments'>>;

/**
 * What the form makes of the stored day and reminder in this phone's time zone. Sent back untouched from another
 * country, they would move the reminder by hours.
 */
const asReadHere = (event: HorseEventRecord) => ({
  start: writeStart(startingValues(event)),
  reminderSettings: event.reminderSettings && { ...event.reminderSettings, timeZoneName },
});

/** Reminder and recurrence count from the day of the start: read in different time zones, that could be two days. */
const SHARING_A_TIME_ZONE = ['start', 'reminderSettings', 'recurrence'];

/** The fields that differ from the stored event. Files go their own way. */
export const createPatch = <Body extends HorseEventWriteBody>(
  event: HorseEventRecord,
  { newAttachments: _new, removedAttachments: _removed, ...fields }: Body,
  { hasPrivateNotes }: { hasPrivateNotes: boolean },
) => {
  const changesFrom = (stored: HorseEventRecord) =>
    Object.entries(fields).filter(([name, value]) => !dequal(value, Reflect.get(stored, name)));
  const changesHere = changesFrom({ ...event, ...asReadHere(event) });
  const changes = changesHere.some(([name]) => SHARING_A_TIME_ZONE.includes(name)) ? changesFrom(event) : changesHere;
  // A form that hides the notes holds an empty text, which would blank the owner's.
  return Object.fromEntries(changes.filter(([name]) => hasPrivateNotes || name !== 'privateNotes')) as Patch<Body>;
};
