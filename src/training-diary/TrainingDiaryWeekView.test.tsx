import { act, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import { setTimeZone } from '@/core/format/setTimeZone.testing';
import { sendSignal } from '@/platform/browser/signals';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import { HorseEventCalendar } from './HorseEventCalendar';
import { TrainingDiaryWeekView } from './TrainingDiaryWeekView';

afterEach(() => jest.useRealTimers());

const drawAt = async (now: string) => {
  jest.useFakeTimers({ now: new Date(now) });
  const asked = serve(() => ({ body: { events: [], analyses: [] } }));
  const store = createStore();
  saveStore(store);
  await act(async () => drawScreen(<TrainingDiaryWeekView />, store));
  return () => asked.map(({ path }) => path.match(/\d{4}-\d\d-\d\d/g)?.join(' '));
};

it('turns to the new week when the app comes back on another day', async () => {
  const weeks = await drawAt('2026-03-15T20:00');
  const returnAt = (now: string) =>
    act(async () => {
      sendSignal('appState', 'background');
      jest.setSystemTime(new Date(now));
      sendSignal('appState', 'active');
    });
  screen.getByText('Week 11');
  await returnAt('2026-03-15T22:00');
  expect(weeks()).toHaveLength(1);
  await returnAt('2026-03-16T07:00');
  screen.getByText('Week 12');
  expect(weeks()).toHaveLength(2);
});

it.each([
  ['America/New_York', '2026-03-16T01:00Z', 11, '2026-03-09 2026-03-15'],
  ['Europe/Stockholm', '2026-03-15T23:30Z', 12, '2026-03-16 2026-03-22'],
])(
  'asks in %s at %s for the week that it shows, and again after a change in the diary',
  async (zone, now, week, days) => {
    setTimeZone(zone);
    const weeks = await drawAt(now);
    screen.getByText(`Week ${week}`);
    expect(weeks()).toEqual([days]);
    await act(async () => HorseEventCalendar.loadEventsRefresh());
    expect(weeks()).toEqual([days, days]);
  },
);
