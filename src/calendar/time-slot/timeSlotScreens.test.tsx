/*
 * Plays the time slot screens as a trainer would, in a real navigator and store with a test server
 * behind them. `start` signs the trainer in and draws the screens, and `openSlot` goes on until
 * slot `a` is on show. From there a test presses controls by role and name, and then checks the
 * route in front, the store, the text on screen or the exact order of the requests. An answer has
 * to be set before the step that asks for it.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import * as Labels from '@/components/inputs/LabelText';
import { drawScreen } from '@/components/testWindow';
import { startTestServer } from '@/core/api/testServer';
import { setTimeZone } from '@/core/format/setTimeZone.testing';
import { navigationRef } from '@/navigator/NavigationService';
import type { RouteName, RouteParams } from '@/navigator/routeParams';
import { getShouldRefreshActivities } from '@/state/activities';
import { forgetTimeSlot, getTimeSlotId, selectDate } from '@/state/calendar';
import { createStore } from '@/state/store';
import TimeSlotDetails from './details/TimeSlotDetails';
import TimeSlot from './form/TimeSlot';

const Stack = createNativeStackNavigator<RouteParams>();
const Elsewhere = () => null;
const ERROR = 'An unexpected error occurred.';

/**
 * The times are UTC: 07:00 on 7 May is 09:00 in the zone that `start` sets. The location carries
 * the id, so `Arena b` on the screen proves that slot `b` has been loaded.
 */
const stored = (id: string, enabled = false) => ({
  id,
  timeSlot: {
    date: '2024-05-07T07:00:00Z',
    startTimeAvailable: '07:00',
    endTimeAvailable: '08:00',
    trainingTypes: ['training', 'something_new'],
    location: `Arena ${id}`,
    available: true,
  },
  repeaterSettings: { enabled, timeInterval: 'REPEAT_MONTHLY', recurrency: 'SEVERAL_TIMES', interval: 1, reps: 3 },
});

const entry = (id: string, date: string, startTime: string) => ({
  ...{ id, timeSlotId: 'a', date, startTime, riderName: `Rider ${id}` },
  ...{ slotDuration: 45, slotStatus: 'Booked', trainingTypes: ['training'] },
});

const start = () => {
  setTimeZone('Europe/Stockholm');
  const server = startTestServer();
  const store = createStore();
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 'eva', type: 'Trainer', district: 'Uppsala' } });
  store.dispatch({ type: 'SET_CALENDAR_INFO_STATUS', data: true });
  drawScreen(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Calendar" component={Elsewhere} />
        <Stack.Screen name="TimeSlotDetails" component={TimeSlotDetails} />
        <Stack.Screen name="NewTimeSlot" component={TimeSlot} />
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );
  // `asked` reads the list when it is called and keeps only requests for time slots, so that
  // others can't upset the exact comparisons.
  return { server, store, asked: () => server.requests.filter((request) => request.includes('/TimeSlots')) };
};

const open = (name: RouteName, params?: object) =>
  act(async () => navigationRef.dispatch(StackActions.push(name, params)));

const openSlot = async (isSeries = false) => {
  const app = start();
  app.server.answer('GET /TimeSlots/a', stored('a', isSeries));
  await open('TimeSlotDetails', { id: 'a' });
  await screen.findByText('Arena a');
  return app;
};

const press = async (name: string | RegExp, role = 'button') => {
  const control = await screen.findByRole(role, { name });
  await act(async () => fireEvent.click(control));
};

const expectInFront = (name: RouteName) => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));

it('neither edits nor deletes while it holds another slot, and leaves when its own cannot be loaded', async () => {
  const { server, asked } = await openSlot();
  await press('Back');
  // Held back, so that the presses below fall in the time when slot `b` is open but has not
  // arrived. The list of requests at the end shows that they sent nothing.
  const answer = server.hold('GET /TimeSlots/b');
  await open('TimeSlotDetails', { id: 'b' });
  await press('Delete');
  await press('Edit timeslot');
  await expectInFront('TimeSlotDetails');
  expect(screen.queryByText('Arena a')).toBeNull();

  answer({}, 404);
  await press('OK');
  await expectInFront('Calendar');
  expect(asked()).toEqual(['GET /TimeSlots/a', 'GET /TimeSlots/b']);
});

it('asks again for a slot whose answer an earlier write kept out of the store', async () => {
  const { server, store } = start();
  const answer = server.hold('GET /TimeSlots/a');
  await open('TimeSlotDetails', { id: 'a' });
  // The slot is forgotten while its request is still under way, so the answer below comes too late
  // to be taken and the screen has to ask once more.
  act(() => store.dispatch(forgetTimeSlot()));
  answer(stored('a'));
  expect(await screen.findByText('Arena a')).toBeTruthy();
});

it('follows an occurrence to the id that the server gives it', async () => {
  const { server, asked } = await openSlot(true);
  const PUT = 'PUT /TimeSlots/single/conflict_validation';
  server.answer(PUT, 'b');
  server.answer('GET /TimeSlots/b', stored('b'));
  await press('Available', 'switch');
  await screen.findByText('Arena b');

  // The same request now gets another id: saving the form must move the details screen from `b` to
  // `c`.
  server.answer(PUT, 'c');
  server.answer('GET /TimeSlots/c', stored('c'));
  await press('Edit timeslot');
  await press('Save');
  await screen.findByText('Arena c');
  await expectInFront('TimeSlotDetails');
  const [a, b, c] = ['a', 'b', 'c'].map((id) => `GET /TimeSlots/${id}`);
  expect(asked()).toEqual([a, PUT, b, b, PUT, c]);
});

it('edits a slot on its own day, whichever day has been selected since', async () => {
  const { store } = await openSlot();
  act(() => store.dispatch(selectDate('2024-05-20')));
  await press('Edit timeslot');
  // Matches 7 or 07 but not 17 or 27, and fails on the 20th, the day now selected.
  expect(await screen.findByRole('button', { name: /^DATE.*\b0?7\b/ })).toBeTruthy();
});

it.each(['LOCATION', 'Information'])('a keystroke in %s redraws no other field', async (name) => {
  const labels = jest.spyOn(Labels, 'LabelText');
  start();
  await open('NewTimeSlot');
  await press('Add unbookable time slot');
  // Forgets the labels drawn while the form opened, so that the calls left are those of the one
  // keystroke.
  labels.mockClear();
  await act(async () => fireEvent.change(screen.getByRole('textbox', { name }), { target: { value: 'x' } }));
  expect(labels.mock.calls.map(([{ text }]) => text)).toEqual([name]);
});

it('deletes a series only as far as the trainer agrees, and tells of each failure once', async () => {
  const { server, store, asked } = await openSlot(true);
  const deleteSeries = async () => {
    await press('Delete');
    await press('This event and subsequent');
  };
  // Waits until the text is gone after one OK: a second dialog for the same failure would leave it
  // there.
  const closeError = async () => {
    await screen.findByText(ERROR);
    await press('OK');
    await waitFor(() => expect(screen.queryByText(ERROR)).toBeNull());
  };
  await press('Delete');
  await press('Close');
  await deleteSeries();
  await closeError();

  // Out of order and in UTC. Two hours ahead, 22:30 on 7 May becomes 00:30 on 8 May, so the dialog
  // has to list `early` under 7 May and then `late` and `a` under 8 May.
  const conflicts = [
    entry('late', '2024-05-07', '22:30:00'),
    entry('a', '2024-05-08', '10:00:00'),
    entry('early', '2024-05-07', '07:30:00'),
  ];
  server.answer('DELETE /TimeSlots/series/conflict_validation', conflicts, 409);
  await deleteSeries();
  await screen.findByText('Oops');
  expect(screen.getAllByText(/^(May \d+, 2024|\d\d:\d\d)$/).map(({ textContent }) => textContent)).toEqual([
    ...['May 07, 2024', '09:30'],
    ...['May 08, 2024', '00:30', '12:00'],
  ]);
  await press('Close');
  await deleteSeries();
  // No answer is set for the request that this sends, so it fails and the details stay in front.
  await press('Cancel booked/pending slots');
  await closeError();
  await expectInFront('TimeSlotDetails');

  server.answer('DELETE /TimeSlots/series/update_only_empty_slots', 'a');
  await deleteSeries();
  await press('Edit only free time slots');
  await expectInFront('Calendar');
  expect(getTimeSlotId(store.getState())).toBeNull();
  // The `a` is the first loading. The four validations are the failed one, the one whose conflicts
  // were closed, the one followed by the failed cancelling and the one followed by the last
  // choice. Closing the very first question has sent nothing.
  expect(asked().map((request) => request.split('/').at(-1))).toEqual([
    ...['a', 'conflict_validation', 'conflict_validation', 'conflict_validation'],
    ...['cancel_conflict_bookings', 'conflict_validation', 'update_only_empty_slots'],
  ]);
});

it('leaves a slot that another phone has deleted, as if it had deleted it', async () => {
  const { server } = await openSlot();
  // This 404 means that the goal is already reached, unlike the 404 of a slot that can't be
  // loaded, which brings a dialog.
  server.answer('DELETE /TimeSlots/single/conflict_validation', { error: 'TIME_SLOT_DOES_NOT_EXIST' }, 404);
  await press('Delete');
  await expectInFront('Calendar');
  expect(screen.queryByText(ERROR)).toBeNull();
});

it('has the activity lists load again once it has cancelled bookings', async () => {
  const { server, store } = await openSlot();
  server.answer('DELETE /TimeSlots/single/conflict_validation', [entry('booking', '2024-05-07', '07:00:00')], 409);
  server.answer('DELETE /TimeSlots/single/cancel_conflict_bookings', 'a');
  await press('Delete');
  await press('Cancel booked/pending slots');
  await expectInFront('Calendar');
  expect(getShouldRefreshActivities(store.getState())).toBe(true);
});

it('takes the settings of its two dialogs only at "Done"', async () => {
  start();
  await open('NewTimeSlot');
  await press('Repeat, Never');
  await press('Repeat', 'switch');
  // Throws the switched-on repeat away: the button is still called `Repeat, Never` in the next
  // step.
  await press('Cancel');
  await press('Repeat, Never');
  await press('Repeat', 'switch');
  await press('Done');
  await screen.findByRole('button', { name: 'Repeat, Week' });

  await press(/^TRAINING TYPE/);
  // Both types are ticked at first, so this unticks Digital, and Cancel brings it back.
  await press('Digital', 'checkbox');
  await press('Cancel');
  await press(/Individual \(1 students max\), Face-to-face,Digital$/);
  await press(/time slot unit/);
  // OK closes only the inner dialog; the new unit reaches the form with the outer Done.
  await press('Group', 'radio');
  await press('OK');
  await press('Digital', 'checkbox');
  await press('Done');
  await press(/Group \(2 students max\), Face-to-face$/);
  // Unticks the last type, and a slot without one is reported as an error.
  await press('Face-to-face', 'checkbox');
  await press('Done');
  expect((await screen.findByRole('alert')).textContent).toBe('An error was found in training type settings');
});
