import { note } from '../browser/journal';
import { playedPermissions } from '../browser/playedPermissions';
import { keyValueStore } from '../key-value';
import { calendarFile } from './calendarFile';
import type { CalendarPermission, PhoneCalendar } from './contract';

export type { CalendarEvent, CalendarPermission } from './contract';

/** A browser asks nobody: the yes to the app's own question is the permission. */
const WANTS_FILES = '@TVK:WantsCalendarFiles';

const PLAYED = {
  granted: 'authorized',
  limited: 'denied',
  denied: 'denied',
  blocked: 'denied',
  unavailable: 'restricted',
} as const;

const permission = async (): Promise<CalendarPermission> => {
  const played = playedPermissions.get('calendar');
  if (played) return PLAYED[played];
  return (await keyValueStore.get(WANTS_FILES)) ? 'authorized' : 'undetermined';
};

/** A page can't reach the person's calendar, so each event is a file that any calendar opens. */
export const phoneCalendar: PhoneCalendar = {
  permission,
  requestPermission: async () => {
    note('permission', 'calendar');
    await keyValueStore.set(WANTS_FILES, 'true');
    return permission();
  },
  saveEvent: async ({ title }, event) => {
    const link = document.createElement('a');
    link.href = `data:text/calendar;charset=utf-8,${encodeURIComponent(calendarFile(title, event, new Date()))}`;
    link.download = `${event.title}.ics`;
    link.click();
  },
};
