import { dateToYyyyMmDd } from '@/core/format';
import { setTimeZone } from '@/core/format/setTimeZone.testing';
import { getHorseEventsForAllMyHorses, getHorsesNearestScheduledReminders } from './endpoints/horseEvents';
import { serve } from './testServer';
import { inItsOwnDay } from './wholeDays';

const midnightsOfMarch14 = {
  'Pacific/Auckland': '2025-03-13T11:00:00Z',
  'Europe/Stockholm': '2025-03-13T23:00:00Z',
  'Europe/London': '2025-03-14T00:00:00Z',
  'America/Los_Angeles': '2025-03-14T07:00:00Z',
  'Pacific/Honolulu': '2025-03-14T10:00:00Z',
};

it.each(Object.keys(midnightsOfMarch14))(
  'reads in %s a whole day as the one for which it was written',
  async (zone) => {
    setTimeZone(zone);
    const events = Object.values(midnightsOfMarch14).map((start) => ({ start, timeUnspecified: true }));
    serve(() => ({ body: { events, analyses: [], scheduledReminders: events } }));
    const { data } = await getHorseEventsForAllMyHorses('', '', zone);
    const { scheduledReminders } = await getHorsesNearestScheduledReminders({ allMyHorses: true });
    const days = [...data.events, ...scheduledReminders].map(({ start }) => dateToYyyyMmDd(start));
    expect(new Set(days)).toEqual(new Set(['2025-03-14']));
  },
);

it('leaves an event with a time at its moment', () => {
  setTimeZone('America/Los_Angeles');
  const event = { start: '2025-03-13T23:00:00Z', timeUnspecified: false };
  expect(inItsOwnDay(event)).toEqual(event);
});
