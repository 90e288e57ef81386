import type { RepeaterSettings } from '@/core/api';
import { startTestServer } from '@/core/api/testServer';
import { timeZoneName } from '@/core/i18n';
import { logout } from '../session';
import { createStore } from '../store';
import {
  CalendarDayMarking,
  cleanCalendar,
  getCalendarTimeSlots,
  getDottedDays,
  getGroupEventDetails,
  getGroupEvents,
  getOccurrence,
  getSelectedDayDeadlines,
  getTime,
  loadRiderCalendar,
  loadTimeSlot,
  loadTrainerCalendar,
  selectDate,
  setBookingInformationData,
} from '.';

const day = (date: string, markingTypes: string[] = []) => ({
  date,
  events: [{ id: `slot of ${date}` }],
  deadlines: [],
  markingTypes,
});

const zone = `?timeZoneName=${encodeURIComponent(timeZoneName)}`;
const spring = `GET /Calendar/trainer/2024-02-26/2024-03-31${zone}`;
const april = `GET /Calendar/trainer/2024-04-01/2024-05-05${zone}`;
const loadSpring = () => loadTrainerCalendar('2024-02-26', '2024-03-31');
const loadApril = () => loadTrainerCalendar('2024-04-01', '2024-05-05');

afterEach(() => jest.useRealTimers());

it('marks the days of the answer in its order and forgets those of the load before', async () => {
  const { dispatch, getState } = createStore();
  const server = startTestServer();
  server.answer(spring, { days: [day('2024-03-01', ['EMPTY'])] });
  await dispatch(loadSpring());
  server.answer(april, { days: [day('2024-04-01', ['DEADLINE', 'HOLIDAY', 'BOOKED']), day('2024-04-02')] });
  await dispatch(loadApril());

  expect(getDottedDays(getState())).toEqual({
    '2024-04-01': { dots: [CalendarDayMarking.DEADLINE, CalendarDayMarking.BOOKED] },
    '2024-04-02': { dots: [] },
  });
  dispatch(selectDate('2024-04-02'));
  expect(getCalendarTimeSlots(getState())).toEqual([{ id: 'slot of 2024-04-02' }]);
  expect(getState().calendar).toMatchObject({ startDate: '2024-04-01', endDate: '2024-05-05', loading: false });
});

it("takes the days of a rider's calendar, which come without deadlines", async () => {
  const { dispatch, getState } = createStore();
  const { deadlines: _, ...offered } = day('2024-03-01', ['EMPTY']);
  startTestServer().answer(`GET /Calendar/rider/2024-03-01/2024-03-31/t1/training/45${zone}`, { days: [offered] });
  await dispatch(loadRiderCalendar('2024-03-01', '2024-03-31', 't1', 'training', 45));
  dispatch(selectDate('2024-03-01'));
  expect([getCalendarTimeSlots(getState()), getSelectedDayDeadlines(getState())]).toEqual([offered.events, []]);
});

it('keeps the days and their range when a load is refused, so that the same range is asked for again', async () => {
  const { dispatch, getState } = createStore();
  const server = startTestServer();
  server.answer(spring, { days: [day('2024-03-01')] });
  await dispatch(loadSpring());
  server.answer(april, { error: 'NO_CALENDAR' }, 400);
  await expect(dispatch(loadApril())).rejects.toThrow();
  expect(getState().calendar).toMatchObject({ startDate: '2024-02-26', error: 'NO_CALENDAR', loading: false });
  expect(Object.keys(getDottedDays(getState()))).toEqual(['2024-03-01']);
});

it('goes back to the present day at each reset, with the booking in progress until the sign-out', () => {
  jest.useFakeTimers({ now: new Date(2024, 0, 31, 23, 50) });
  const { dispatch, getState } = createStore();
  expect(getState().calendar.selectedDate).toBe('2024-01-31');
  dispatch(setBookingInformationData({ location: 'Stable' }));
  jest.setSystemTime(new Date(2024, 1, 1, 0, 10));

  dispatch(cleanCalendar());
  const present = { selectedDate: '2024-02-01', startDate: '2024-02-01', endDate: '2024-02-29', loading: true };
  expect(getState().calendar).toMatchObject({ ...present, bookingInformation: { location: 'Stable' } });

  jest.setSystemTime(new Date(2024, 1, 2));
  dispatch(logout());
  expect(getState().calendar).toMatchObject({ selectedDate: '2024-02-02', bookingInformation: {} });
});

it('drops what a closed calendar still receives, and an older range that arrives after the newer', async () => {
  const { dispatch, getState } = createStore();
  const server = startTestServer();
  const answerClosed = server.hold(spring);
  const closed = dispatch(loadSpring());
  dispatch(cleanCalendar());
  answerClosed({ days: [day('2024-03-01')] });
  await closed;
  expect(getDottedDays(getState())).toEqual({});

  const answerOlder = server.hold(spring);
  const older = dispatch(loadSpring());
  server.answer(april, { days: [day('2024-05-01')] });
  await dispatch(loadApril());
  answerOlder({ days: [day('2024-03-01')] });
  await older;
  expect(Object.keys(getDottedDays(getState()))).toEqual(['2024-05-01']);
});

const repeated: RepeaterSettings = {
  enabled: true,
  timeInterval: 'REPEAT_WEEKLY',
  recurrency: 'SEVERAL_TIMES',
  interval: 1,
  reps: 4,
  weekDays: ['Monday'],
};

it.each([
  ['complete', {}, true],
  ['switched off', { enabled: false }, false],
  ['without a count', { reps: 0 }, false],
  ['without week days', { weekDays: null }, false],
])('takes a repeat rule that is %s for enabled: %s', async (_, changes, enabled) => {
  const { dispatch, getState } = createStore();
  const repeaterSettings = { ...repeated, ...changes };
  startTestServer().answer('GET /TimeSlots/s1', { id: 's1', timeSlot: { date: '2024-03-01' }, repeaterSettings });
  await dispatch(loadTimeSlot('s1'));
  expect(getOccurrence(getState())).toEqual({ ...repeaterSettings, enabled });
});

it('never shows the participants of one group lesson as those of another', async () => {
  const { dispatch, getState } = createStore();
  expect(getTime(getState())).toBeUndefined();
  const server = startTestServer();
  const start = '2024-03-05T09:00:00Z';
  const bookings = [{ id: 'a', date: start }, { id: 'b' }];
  server.answer(`GET /activities/group/${encodeURIComponent(start)}`, bookings);
  await dispatch(getGroupEventDetails(start));
  expect(getTime(getState())).toBe(start);

  server.answer(`GET /activities/group/${encodeURIComponent(start)}`, {}, 500);
  await expect(dispatch(getGroupEventDetails(start))).rejects.toThrow();
  expect(getGroupEvents(getState())).toEqual(bookings);
  await expect(dispatch(getGroupEventDetails('2024-03-06T09:00:00Z'))).rejects.toThrow();
  expect(getGroupEvents(getState())).toEqual([]);
});
