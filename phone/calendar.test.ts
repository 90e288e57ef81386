import { Platform } from 'react-native';
import { phoneCalendar } from '@/platform/phone-calendar';

const mockEvents: { account?: string; title: string }[] = [];
const mockCalendars = [{ title: 'Birthdays', isPrimary: true, source: { id: 'google', name: 'Gmail' } }];
jest.mock('expo-calendar', () => ({
  ...jest.requireActual('expo-calendar'),
  getCalendars: async () => mockCalendars,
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

test("a lesson gets into the phone's calendar although the default account is Google's, or there is none", async () => {
  const lesson = { id: '1', title: 'Dressage', start: new Date(), end: new Date(), attendees: [] };
  const save = () => phoneCalendar.saveEvent({ title: 'Tovanik', color: '#31b4a3' }, lesson);
  await save();
  mockCalendars.length = 0;
  await save();
  const accounts = Platform.OS === 'ios' ? ['icloud', 'icloud'] : ['Gmail', 'Tovanik'];
  expect(mockEvents).toEqual(accounts.map((account) => ({ account, title: 'Dressage' })));
});
