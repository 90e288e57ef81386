import { waitFor } from '@testing-library/react';
import { type Asked, serve } from '@/core/api/testServer';
import { setTimeZone } from '@/core/format/setTimeZone.testing';
import type { UserRole } from '@/core/settings';
import { selectBookingDuration, selectBookingType } from '@/state/booking';
import { getCalendarError, getDottedDays, getStartDate, isCalendarAwaited } from '@/state/calendar';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import { CalendarLoader } from './CalendarLoader';

const days = [{ date: '2024-03-14', events: [], deadlines: [], markingTypes: ['EMPTY'] }];

const setUp = (type: UserRole, statusOf: (asked: Asked) => number = () => 200) => {
  jest.useFakeTimers({ now: Date.parse('2024-03-10T23:30:00Z'), advanceTimers: true });
  const asked = serve((one) => ({ status: statusOf(one), body: { days } }));
  const store = createStore();
  saveStore(store);
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 'me', type } });
  const answered = () => waitFor(() => expect(isCalendarAwaited(store.getState())).toBe(false));
  const select = async (...dates: string[]) => {
    for (const date of dates) CalendarLoader.loadCalendarForDate(date);
    await answered();
  };
  const spans = () => asked.filter(({ path }) => path.startsWith('/Calendar')).map(({ path }) => path.slice(10));
  return { store, select, spans };
};

afterEach(() => jest.useRealTimers());

it('asks for three months in whole weeks, once for all days of a month', async () => {
  const { select, spans } = setUp('Trainer');
  await select('2024-03-15', '2024-03-01');
  await select('2024-03-31');
  await select('2024-04-02');
  await select('2024-01-10');
  expect(spans()).toEqual([
    'trainer/2024-01-29/2024-05-05',
    'trainer/2024-02-26/2024-06-02',
    'trainer/2023-11-27/2024-03-03',
  ]);
});

it('ends on the month that was chosen last, also when a reload comes between', async () => {
  const { store, select } = setUp('Trainer');
  await select('2024-03-15');
  await select('2024-06-15', '2024-03-15');
  expect(getStartDate(store.getState())).toBe('2024-01-29');

  CalendarLoader.loadCalendarForDate('2024-06-15');
  await CalendarLoader.reloadTrainerCalendar();
  await select();
  expect(getStartDate(store.getState())).toBe('2024-04-29');
});

it('tries again after a failed reload of the months it holds', async () => {
  let status = 200;
  const { store, select } = setUp('Trainer', () => status);
  await select('2024-03-15');
  status = 500;
  await CalendarLoader.reloadTrainerCalendar();
  await waitFor(() => expect(getCalendarError(store.getState())).toBe('Server error'));
  status = 200;
  await select('2024-03-15');
  expect(getCalendarError(store.getState())).toBeNull();
});

it("begins on a rider's own today, and never shows one trainer's days as another's", async () => {
  setTimeZone('Europe/Stockholm');
  const { store, select, spans } = setUp('Rider', ({ path }) => (path.includes('olof') ? 500 : 200));
  const choose = (trainerId: string) =>
    store.dispatch(selectBookingType({ trainerId, trainerName: '', bookingType: 'training' }));
  choose('eva');
  await select('2024-03-15');
  store.dispatch(selectBookingDuration({ bookingDuration: 45 }));
  await select('2024-03-15');
  expect(Object.keys(getDottedDays(store.getState()))).toEqual(['2024-03-14']);
  choose('olof');
  await select('2024-03-15');
  expect(getDottedDays(store.getState())).toEqual({});
  expect(spans()).toEqual(['eva', 'olof'].map((id) => `rider/2024-03-11/2024-05-05/${id}/training/45`));
});
