import { Platform } from 'react-native';
import { phoneCalendar } from '@/platform/phone-calendar';

const mockEvents: { account?: string; title: string }[] = [];
jest.mock('expo-calendar', () => ({
  ...jest.requireActual('expo-calendar'),
  getCalendars: async () => [{ title: 'Birthdays', isPrimary: true, source: { id: 'google', name: 'Gmail' } }],
  getSourcesSync: () => [
    { id: 'phone', type: 'local' },
    { id: 'google', type: 'caldav' },
    { id: 'icloud', type: 'caldav' },
  ],
  createCalendar: async ({ sourceId = 'google', source }: { sourceId?: string; source?: { name: string } }) => {
    if (!source && sourceId === 'google') throw new Error('That account does not allow calendars to be added.');
    const account = source?.name ?? sourceId;
    return { createEvent: async ({ title }: { title: string }) => void mockEvents.push({ account, title }) };
  },
}));

test("a lesson gets into the phone's calendar although the default account is Google's", async () => {
  const lesson = { id: '1', title: 'Dressage', start: new Date(), end: new Date(), attendees: [] };
  await phoneCalendar.saveEvent({ title: 'Tovanik', color: '#31b4a3' }, lesson);
  expect(mockEvents).toEqual([{ account: Platform.OS === 'ios' ? 'icloud' : 'Gmail', title: 'Dressage' }]);
});
