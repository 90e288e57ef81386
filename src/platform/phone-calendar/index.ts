import {
  AttendeeRole,
  AttendeeStatus,
  AttendeeType,
  CalendarAccessLevel,
  createCalendar,
  EntityTypes,
  getCalendarPermissions,
  getCalendars,
  getSourcesSync,
  type PermissionResponse,
  requestCalendarPermissions,
  SourceType,
} from 'expo-calendar';
import { Platform } from 'react-native';
import { device } from '../device';
import type { CalendarPermission, OwnCalendar, PhoneCalendar } from './contract';

export type { CalendarEvent, CalendarPermission } from './contract';

/** The package tells a restricted calendar as a denied one. */
const permissionOf = ({ granted, status }: PermissionResponse): CalendarPermission => {
  if (granted) return 'authorized';
  return status === 'undetermined' ? 'undetermined' : 'denied';
};

type NewCalendar = Parameters<typeof createCalendar>[0];

/** An iPhone's default account may take no new calendar, as Google's. One of the phone alone hides beside those of others. */
const createOnIphone = async (calendar: NewCalendar) => {
  const sources = getSourcesSync();
  const others = [SourceType.CALDAV, SourceType.LOCAL].flatMap((type) => sources.filter((one) => one.type === type));
  let failure: unknown;
  for (const sourceId of [undefined, ...others.map(({ id }) => id)]) {
    try {
      return await createCalendar({ ...calendar, sourceId });
    } catch (error) {
      failure = error;
    }
  }
  throw failure;
};

const findOrCreate = async ({ title, color }: OwnCalendar) => {
  const calendars = await getCalendars(EntityTypes.EVENT);
  const own = calendars.find((calendar) => calendar.title === title);
  if (own) return own;
  const calendar: NewCalendar = {
    title,
    name: title,
    color,
    entityType: EntityTypes.EVENT,
    accessLevel: CalendarAccessLevel.OWNER,
    ownerAccount: 'ownerAccount',
  };
  if (Platform.OS === 'ios') return createOnIphone(calendar);
  const model = calendars.find(({ isPrimary }) => isPrimary) ?? calendars[0];
  // A phone that nobody has signed in to has none yet.
  const source = model?.source ?? { name: title, type: SourceType.LOCAL };
  return createCalendar({ ...calendar, source: { ...source, isLocalAccount: true } });
};

const ATTENDING = { role: AttendeeRole.ATTENDEE, status: AttendeeStatus.ACCEPTED, type: AttendeeType.REQUIRED };

export const phoneCalendar: PhoneCalendar = {
  permission: async () => permissionOf(await getCalendarPermissions()),
  requestPermission: async () => permissionOf(await requestCalendarPermissions()),
  saveEvent: async (ownCalendar, { title, start, end, attendees }) => {
    const calendar = await findOrCreate(ownCalendar);
    const event = await calendar.createEvent({
      title,
      startDate: start,
      endDate: end,
      timeZone: device.timeZoneName(),
    });
    // iOS lets no app add attendees.
    if (Platform.OS !== 'android') return;
    for (const { name, email } of attendees) {
      if (name && email) await event.createAttendee({ name, email, ...ATTENDING });
    }
  },
};
