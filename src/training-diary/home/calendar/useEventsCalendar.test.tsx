import { act, renderHook, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import { sendSignal } from '@/platform/browser/signals';
import { getStore, saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import { loadHorseEventsFailed, loadHorseEventsSuccess, setSelectedHorses } from '@/state/training-diary';
import { EventsCalendar } from './EventsCalendar';
import { useEventsCalendar } from './useEventsCalendar';

const open = (now: string) => {
  jest.useFakeTimers({ now: new Date(now) });
  const store = createStore();
  saveStore(store);
  serve(() => ({}));
  return renderHook(useEventsCalendar, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  }).result;
};

const Calendar = () => {
  const { today, visibleDate, onVisibleDateChange } = useEventsCalendar();
  return (
    <EventsCalendar
      eventsAndAnalyses={null}
      isWeekView
      today={today}
      visibleDate={visibleDate}
      onVisibleDateChange={onVisibleDateChange}
      onDayPress={jest.fn()}
    />
  );
};

const returnAt = (now: string) =>
  act(async () => {
    sendSignal('appState', 'background');
    jest.setSystemTime(new Date(now));
    sendSignal('appState', 'active');
  });

afterEach(() => jest.useRealTimers());

it.each([
  ['shows the new week to whoever left the app in the old one', undefined, '2026-03-16'],
  ['leaves a week alone that was turned to', '2026-04-01', '2026-04-01'],
])('%s', async (_, turnedTo, shown) => {
  const calendar = open('2026-03-15T20:00');
  if (turnedTo) act(() => calendar.current.onVisibleDateChange(turnedTo));
  await returnAt('2026-03-16T07:00');
  expect([calendar.current.today, calendar.current.visibleDate]).toEqual(['2026-03-16', shown]);
});

it('names today in the week that was open overnight', async () => {
  open('2026-03-11T20:00');
  drawScreen(<Calendar />, getStore());
  screen.getByText('Mar 11, 2026');
  await returnAt('2026-03-12T07:00');
  screen.getByText('Mar 12, 2026');
});

it('takes a week for loaded once all its days have come, or when no horse could have any', () => {
  const calendar = open('2026-03-18T07:00');
  const select = (...ids: string[]) => {
    act(() => void getStore().dispatch(setSelectedHorses(ids)));
    return calendar.current.isPeriodLoaded;
  };
  select('saga');
  const have = (toInclusive: string) => {
    const loadedPeriod = { fromInclusive: '2026-03-01', toInclusive };
    const data = { events: [], analyses: [] };
    act(() => void getStore().dispatch(loadHorseEventsSuccess({ data, loadedPeriod, horsesIds: ['saga'] })));
    return calendar.current.isPeriodLoaded;
  };
  expect([calendar.current.isPeriodLoaded, have('2026-03-21'), have('2026-03-22')]).toEqual([false, false, true]);
  expect([select('bella'), select('saga')]).toEqual([false, true]);
  act(() => calendar.current.onVisibleDateChange('2026-09-01'));
  expect([calendar.current.isPeriodLoaded, select()]).toEqual([false, true]);
  act(() => void getStore().dispatch(loadHorseEventsFailed()));
  expect(calendar.current.isPeriodLoaded).toBe(false);
});
