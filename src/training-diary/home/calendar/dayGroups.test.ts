import type { HorseEventSummary } from '@/core/api';
import { monthOf, weekOf } from '@/core/format';
import { setTimeZone } from '@/core/format/setTimeZone.testing';
import { dayGroupsIn, groupByDay } from './dayGroups';

const eventAt = (localTime: string): HorseEventSummary => ({
  id: localTime,
  horseId: 'saga',
  eventType: 'logged',
  start: new Date(localTime).toISOString(),
});

it.each(['Pacific/Auckland', 'America/Los_Angeles'])("lists the device's days in %s, newest first", (zone) => {
  setTimeZone(zone);
  const sunday = eventAt('2026-03-01T23:50');
  const [lateMonday, earlyMonday] = [eventAt('2026-03-02T18:00'), eventAt('2026-03-02T00:10')];
  const lastSunday = eventAt('2026-03-08T23:50');
  const analyses = { date: '2026-03-02', analysesCount: 2 };
  const days = groupByDay({
    events: [eventAt('2026-02-28T23:50'), sunday, lateMonday, earlyMonday, lastSunday, eventAt('2026-04-01T00:10')],
    analyses: [analyses],
  });

  const week = [
    { date: 'Mar 08, 2026', data: [lastSunday] },
    { date: 'Mar 02, 2026', data: [analyses, lateMonday, earlyMonday] },
  ];
  expect(dayGroupsIn(weekOf('2026-03-04'), days)).toEqual(week);
  expect(dayGroupsIn(monthOf('2026-03-04'), days)).toEqual([...week, { date: 'Mar 01, 2026', data: [sunday] }]);
});
