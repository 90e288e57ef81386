import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import type { ActivityRecord, BookingRequest, CalendarDay, CalendarTimeSlot } from '@/core/api';
import { type Asked, serve, settle } from '@/core/api/testServer';
import { setTimeZone } from '@/core/format/setTimeZone.testing';
import { english } from '@/core/i18n/texts/en';
import { swedish } from '@/core/i18n/texts/sv';
import type { UserRole } from '@/core/settings';
import { NavigationService, navigationRef } from '@/navigator/NavigationService';
import { shouldSilenceNotification } from '@/navigator/push/foregroundDecision';
import type { RouteParams } from '@/navigator/routeParams';
import { sendSignal } from '@/platform/browser/signals';
import { invalidateActivities, trainerActivities } from '@/state/activities';
import { activities, selectBookingDuration, selectBookingType } from '@/state/booking';
import { getBookingInformation, getSelectedDate } from '@/state/calendar';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import Calendar from './Calendar';
import { CalendarLoader } from './CalendarLoader';
import EventDetails from './event-details/EventDetails';
import GroupEventDetails from './event-details/GroupEventDetails';

const TODAY = '2024-03-05';

const slot = (startTime: string, fields: Partial<CalendarTimeSlot> = {}): CalendarTimeSlot => ({
  id: startTime,
  date: TODAY,
  startTime,
  slotDuration: 90,
  slotStatus: 'Empty',
  trainingTypes: ['traditional_training', 'training'],
  participantType: 'individual',
  ...fields,
});

const day = (fields: Partial<CalendarDay>) => ({
  body: { days: [{ date: TODAY, events: [], deadlines: [], markingTypes: [], ...fields }] },
});

const booking = { id: 'a', type: 'training', date: '2024-03-05T09:00:00.000Z', duration: 45, riderName: 'Anna' };

const Stack = createNativeStackNavigator<RouteParams>();
const OTHERS = ['BookConfirmation', 'NewTimeSlot', 'TimeSlotDetails', 'AudioFeedback', 'ActivityInvoice'] as const;

const open = (role: UserRole, answer: Parameters<typeof serve>[0], zone = 'Europe/Stockholm', openedOn = TODAY) => {
  setTimeZone(zone);
  jest.useFakeTimers({ now: Date.parse(`${TODAY}T12:00:00Z`), advanceTimers: true });
  const asked = serve(answer);
  const store = createStore();
  saveStore(store);
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 'me', type: role } });
  store.dispatch(selectBookingType({ trainerId: 't', trainerName: 'Eva', bookingType: 'training' }));
  store.dispatch(selectBookingDuration({ bookingDuration: 45 }));
  jest.setSystemTime(Date.parse(`${openedOn}T12:00:00Z`));
  drawScreen(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Calendar">{(props) => <Calendar {...props} isRider={role === 'Rider'} />}</Stack.Screen>
        <Stack.Screen name="EventDetails" component={EventDetails} />
        <Stack.Screen name="GroupEventDetails" component={GroupEventDetails} />
        {OTHERS.map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );
  const count = (start: string) => asked.filter(({ path }) => path.startsWith(start)).length;
  return { store, count };
};

// Not by role: that works out the styles of a month's days at each look.
const press = async (words: string | RegExp) =>
  fireEvent.click(await waitFor(() => screen.queryByLabelText(words) ?? screen.getByText(words)));
const inFront = () => [NavigationService.activeRouteName, NavigationService.activeRouteParams];
const back = () => act(async () => NavigationService.back());

afterEach(() => jest.useRealTimers());

it.each([english, swedish])('no two texts that choose an icon or a colour are equal', (texts) => {
  const { TIME, BOOKING, LOCATION, REPEAT, FREE_TEXT } = texts.Calendar;
  const { TRADITIONAL_TRAINING, DIGITAL_TRAINING, FEEDBACK_TRAINING } = texts.Calendar;
  const { Activity, General, Profile } = texts;
  const choosing = [
    [TIME, BOOKING, LOCATION, REPEAT, FREE_TEXT, Activity.TRAINER, Activity.TRAINER_INSURANCE],
    [General.INVOICE, Profile.PHONE, Profile.EMAIL, TRADITIONAL_TRAINING, DIGITAL_TRAINING, FEEDBACK_TRAINING],
  ].flat();
  expect([...new Set(choosing)]).toEqual(choosing);
});

describe('the calendar', () => {
  it('opens one new time slot for two quick presses: the second form would stand there empty after the save', async () => {
    open('Trainer', () => day({}));
    const add = await screen.findByLabelText('New timeslot');
    act(() => {
      fireEvent.click(add);
      fireEvent.click(add);
    });
    expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Calendar', 'NewTimeSlot']);
  });

  it("lists a trainer's deadlines and then the entries by their start, each leading to its own screen", async () => {
    const group = { slotStatus: 'Booked', participantType: 'group', participants: 3, maxParticipant: 8 } as const;
    const events = [
      slot('14:00:00', { slotStatus: 'Blocked' }),
      slot('09:30:00', { ...group, trainingTypes: ['yoga' as 'training'], location: 'Hall' }),
      slot('09:00:00', { slotStatus: 'Pending', riderName: 'Anna', timeSlotId: 's', isReversedBooking: true }),
    ];
    const deadlines = [{ id: 'd', riderName: 'Lisa', canObtainAudioFeedback: false }];
    open('Trainer', ({ path }) => (path.startsWith('/Calendar') ? day({ events, deadlines }) : { status: 500 }));

    await screen.findByText('Lisa');
    const cards = screen.getAllByText(/^(Lisa|\d\d:\d\d)$/).map(({ textContent }) => textContent);
    expect(cards).toEqual(['Lisa', '09:00', '09:30', '14:00']);
    expect(screen.getAllByLabelText(/^\d\d:/).map((card) => card.getAttribute('aria-label'))).toEqual([
      '09:00, Face-to-face / Digital, Pending, Anna',
      '09:30, yoga, Booked, 3/8 students, Hall',
      '14:00, Face-to-face / Digital, Blocked',
    ]);
    await press(/Lisa/);
    await press(/^14:00,/);
    expect(inFront()).toEqual(['TimeSlotDetails', { id: '14:00:00', routeName: 'Mar 05' }]);
    await back();
    await press(/^09:00,/);
    expect(inFront()).toMatchObject([
      'EventDetails',
      { id: '09:00:00', timeSlotId: 's', trainingType: 'traditional_training', isReversedBooking: true },
    ]);
  });

  it.each([
    ['Asia/Kolkata', '(UTC +5.5)', '2024-03-05T04:30:00Z'],
    ['Europe/London', '(UTC 0)', '2024-03-05T10:00:00Z'],
    ['America/New_York', '(UTC -5)', '2024-03-05T15:00:00Z'],
  ])('in %s reads %s, and books 10:00 at %s', async (zone, offset, start) => {
    const { store } = open('Rider', () => day({ events: [slot('10:00:00')] }), zone);
    await press('Monday 4 March 2024');
    screen.getByText((words) => words.endsWith(offset));
    await press('10:00, Digital');
    expect(inFront()).toMatchObject(['BookConfirmation', { id: '10:00:00', parentScreen: 'Calendar' }]);
    expect(Date.parse(getBookingInformation(store.getState()).selectedStartTime ?? '')).toBe(Date.parse(start));
  });

  it('calls a day empty only when the server has said so, and loads again when its days are taken away', async () => {
    let isDown = true;
    const { count } = open('Rider', () => (isDown ? { status: 400, body: { error: 'Closed' } } : day({})));
    expect((await screen.findByText('Closed')).getAttribute('role')).toBe('alert');
    expect(screen.queryByText(/no available slots/)).toBeNull();
    isDown = false;
    await press('Try again');
    await screen.findByText(/no available slots/);
    act(CalendarLoader.cleanCalendar);
    await screen.findByText(/no available slots/);
    expect(count('/Calendar')).toBe(3);
  });

  it('asks again by itself after a failure, once the phone is taken out again', async () => {
    let isDown = true;
    open('Trainer', () => (isDown ? { status: 400, body: { error: 'Closed' } } : day({ events: [slot('10:00:00')] })));
    await screen.findByText('Closed');
    isDown = false;
    await act(async () => {
      sendSignal('appState', 'background');
      sendSignal('appState', 'active');
    });
    await screen.findByText('10:00');
    expect(screen.queryByText('Closed')).toBeNull();
  });

  it('asks for its days again whenever they may be old, but not for a chat message', async () => {
    const { store, count } = open('Rider', ({ method }) =>
      method === 'POST' ? { status: 400, body: { error: 'TIME_SLOT_CONFLICT' } } : day({}),
    );
    const receive = (additionalData?: { chatId: string }) =>
      shouldSilenceNotification({ title: 'Booking cancelled', body: '', additionalData }, store.dispatch);
    const causes = [
      () => receive(),
      () => {
        sendSignal('appState', 'background');
        sendSignal('appState', 'active');
      },
      // Somebody else was quicker.
      () => expect(store.dispatch(activities({} as BookingRequest))).rejects.toThrow(),
    ];
    await screen.findByText(/no available slots/);
    for (const [index, happen] of causes.entries()) {
      await act(async () => happen());
      await waitFor(() => expect(count('/Calendar')).toBe(index + 2));
    }
    await act(async () => receive({ chatId: 't_r' }));
    expect(count('/Calendar')).toBe(4);
  });

  it('opens on today in an app that has been open since yesterday', async () => {
    const tomorrow = '2024-03-06';
    const { store, count } = open(
      'Trainer',
      () => day({ date: tomorrow, events: [slot('10:00:00')] }),
      undefined,
      tomorrow,
    );
    await screen.findByText('Mar 06, 2024');
    await screen.findByText('10:00');
    expect(getSelectedDate(store.getState())).toBe(tomorrow);
    expect(count('/Calendar')).toBe(1);
  });

  it('stays on the past day that a trainer chose before the first answer', async () => {
    const { store, count } = open('Trainer', () => new Promise(() => {}));
    await press('Monday 4 March 2024');
    for (const loads of [2, 3]) {
      await act(async () => shouldSilenceNotification({ title: 'Booking cancelled', body: '' }, store.dispatch));
      expect([getSelectedDate(store.getState()), count('/Calendar')]).toEqual(['2024-03-04', loads]);
    }
  });

  it.each(['Rider', 'Trainer'] as const)('goes on to the new day with a %s who left it on today', async (role) => {
    const { store } = open(role, () => day({}));
    const leaveUntil = async (moment: string) => {
      sendSignal('appState', 'background');
      jest.setSystemTime(Date.parse(moment));
      act(() => sendSignal('appState', 'active'));
      await act(settle);
      return getSelectedDate(store.getState());
    };
    await press('Thursday 7 March 2024');
    expect(await leaveUntil('2024-03-06T07:00:00Z')).toBe('2024-03-07');
    await press('Wednesday 6 March 2024');
    expect(await leaveUntil('2024-03-06T20:00:00Z')).toBe('2024-03-06');
    expect(await leaveUntil('2024-03-08T07:00:00Z')).toBe('2024-03-08');
    await act(async () => NavigationService.navigate('TimeSlotDetails', { id: 'a', routeName: 'Mar 08' }));
    expect(await leaveUntil('2024-03-09T07:00:00Z')).toBe('2024-03-08');
  });

  it("tells a trainer that the feedback is sent, and asks for the deadline's day again", async () => {
    let deadlines = [{ id: 'd', riderName: 'Lisa', canObtainAudioFeedback: true }];
    const { store } = open('Trainer', () => day({ deadlines }));
    await screen.findByText('Lisa');
    deadlines = [];
    act(() => {
      store.dispatch(invalidateActivities());
      store.dispatch(trainerActivities.showFeedbackSent());
    });
    await screen.findByText(/Your feedback is sent/);
    await waitFor(() => expect(screen.queryByText('Lisa')).toBeNull());
  });
});

describe("a booking's details", () => {
  const BUTTONS = /ACCEPT|DECLINE|Cancel|View time slot|CREATE INVOICE/;
  const PAST = '2024-03-04T09:00:00Z';
  const openDetails = async (fields: Partial<ActivityRecord>, params = {}) => {
    const opened = open('Trainer', ({ path }) =>
      path.startsWith('/Calendar') ? day({}) : { body: { ...booking, ...fields } },
    );
    await act(async () => NavigationService.navigate('EventDetails', { id: 'a', ...params }));
    await screen.findByText('45 min (Digital)');
    return opened;
  };

  it.each([
    [{ status: 'pending' }, {}, ['ACCEPT', 'DECLINE / NEW DATE']],
    [{ status: 'accepted', hasInvoice: true }, {}, ['DECLINE / NEW DATE']],
    [{ status: 'pending' }, { isReversedBooking: true }, ['Cancel']],
    [{ status: 'accepted', date: PAST }, { timeSlotId: 's' }, ['View time slot', 'CREATE INVOICE']],
    [{ status: 'accepted', date: PAST }, {}, []],
  ] as const)('%j opened with %j offers %j', async (fields, params, buttons) => {
    await openDetails(fields, params);
    expect(screen.queryAllByText(BUTTONS).map(({ textContent }) => textContent)).toEqual(buttons);
  });

  it('loads again after the invoice form, but not after the time slot', async () => {
    const { count } = await openDetails({ status: 'accepted' }, { timeSlotId: 's' });
    await press('View time slot');
    await back();
    await press('CREATE INVOICE');
    expect(count('/activities')).toBe(1);
    await back();
    await screen.findByText('45 min (Digital)');
    expect(count('/activities')).toBe(2);
  });
});

it('tells the trainer what has become of the open booking, after a push and when the phone is taken out again', async () => {
  let answer: object = { body: { ...booking, status: 'accepted' } };
  const { store } = open('Trainer', ({ path }) => (path.startsWith('/Calendar') ? day({}) : answer));
  await act(async () => NavigationService.navigate('EventDetails', { id: 'a' }));
  await screen.findByText('Accepted');
  answer = { body: { ...booking, status: 'cancelled' } };
  await act(async () => shouldSilenceNotification({ title: 'Booking cancelled', body: '' }, store.dispatch));
  await screen.findByText('Cancelled');
  answer = { status: 404 };
  await act(async () => {
    sendSignal('appState', 'background');
    sendSignal('appState', 'active');
  });
  await screen.findByText('This activity has been deleted.');
});

it('says that a booking was removed elsewhere, and takes it out of the group and the calendar', async () => {
  const member = { ...booking, isGroupTraining: true };
  let group: object = { body: [member, { ...member, id: 'b', riderName: 'Lisa' }] };
  const { count } = open('Trainer', ({ path }) => {
    if (path.startsWith('/activities/group')) return group;
    if (path.startsWith('/activities')) return { status: 404 };
    return day({ events: [slot('10:00:00', { slotStatus: 'Booked', participantType: 'group' })] });
  });
  await press(/^10:00,/);
  await press(/Anna/);
  await screen.findByText('This activity has been deleted.');
  expect(screen.queryByText('Try again')).toBeNull();
  group = { status: 500 };
  await back();
  expect(await screen.findByText('Lisa')).toBeTruthy();
  expect(screen.queryByText('Anna')).toBeNull();
  expect(count('/Calendar')).toBe(2);
});

it('shows who has left the open group since the trainer put the phone away', async () => {
  let members = [booking, { ...booking, id: 'b', riderName: 'Lisa' }];
  open('Trainer', ({ path }) =>
    path.startsWith('/activities/group')
      ? { body: members }
      : day({ events: [slot('10:00:00', { slotStatus: 'Booked', participantType: 'group' })] }),
  );
  await press(/^10:00,/);
  await screen.findByText('Lisa');
  members = [booking];
  await act(async () => {
    sendSignal('appState', 'background');
    sendSignal('appState', 'active');
  });
  await waitFor(() => expect(screen.queryByText('Lisa')).toBeNull());
  screen.getByText('Anna');
});

it('shows who has left the group while the page of one booking was in front, and takes an empty one out of the calendar', async () => {
  let members = [booking, { ...booking, id: 'b', riderName: 'Lisa' }];
  const { count } = open('Trainer', ({ path }) => {
    if (path.startsWith('/activities/group')) return { body: members };
    if (path.startsWith('/activities')) return { body: { ...booking, id: path.slice(-1), status: 'cancelled' } };
    return day({ events: [slot('10:00:00', { slotStatus: 'Booked', participantType: 'group' })] });
  });
  await press(/^10:00,/);
  await press(/Anna/);
  await screen.findByText('Cancelled');
  members = members.slice(1);
  await back();
  await waitFor(() => expect(screen.queryByText('Anna')).toBeNull());
  await press(/Lisa/);
  await screen.findByText('Cancelled');
  members = [];
  expect(count('/Calendar')).toBe(1);
  await back();
  await screen.findByText('This activity has been deleted.');
  await waitFor(() => expect(count('/Calendar')).toBe(2));
});

it('says that a whole group was removed elsewhere, and takes it out of the calendar', async () => {
  const events = [slot('10:00:00', { slotStatus: 'Booked', participantType: 'group' })];
  const { count } = open('Trainer', ({ path }) =>
    path.startsWith('/activities/group') ? { body: [] } : day({ events }),
  );
  await press(/^10:00,/);
  await screen.findByText('This activity has been deleted.');
  expect(count('/Calendar')).toBe(2);
});

it.each([
  [1, 'GroupEventDetails'],
  [0, 'Calendar'],
])('declining a rider of a group with %i left returns to %s', async (left, screenName) => {
  const member = { ...booking, status: 'pending', isGroupTraining: true };
  let group: { status?: number; body?: unknown } = { status: 500 };
  const answer = ({ path, method }: Asked) => {
    if (method === 'POST') group = { body: [{ ...member, id: 'b', riderName: 'Lisa' }].slice(0, left) };
    if (decodeURIComponent(path).startsWith('/activities/group/2024-03-05T09:00:00')) return group;
    if (path.startsWith('/Calendar'))
      return day({ events: [slot('10:00:00', { slotStatus: 'Pending', participantType: 'group' })] });
    return { body: { ...member, activities: [] } };
  };
  const { count } = open('Trainer', answer);
  await press(/^10:00,/);
  await screen.findByText('Server error');
  group = { body: [member] };
  await press('Try again');
  await screen.findByText('March 05, from 10:00 - 10:45');
  await press(/Anna/);
  await press('DECLINE / NEW DATE');
  await press('OK');
  await screen.findByText(/Thanks!/);
  await press('OK');

  await waitFor(() => expect(inFront()[0]).toBe(screenName));
  expect(screen.queryAllByText('Lisa')).toHaveLength(left);
  expect(count('/Calendar')).toBe(2);
});
