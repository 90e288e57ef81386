import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { settle } from '@/core/api/testServer';
import { NavigationService } from '@/navigator/NavigationService';
import { shouldSilenceNotification } from '@/navigator/push/foregroundDecision';
import { sendSignal } from '@/platform/browser/signals';
import { invalidateActivities, pendingActivitiesLoaded } from '@/state/activities';
import { booking, expectInFront, goBack, openActivityTab, press } from '../activityTab.testing';

afterEach(() => jest.useRealTimers());

const trainer = { type: 'Trainer' };
const declined = booking({ status: 'declined', isReversedBooking: true });

it('marks news as seen with the load of their tab, and loads again on return only when something has changed', async () => {
  const { store, asked, loads } = await openActivityTab({});
  act(() => {
    store.dispatch(pendingActivitiesLoaded({ upcomings: false, requests: true, feedbacks: false }));
  });
  await press('Proposals, something new', 'tab');
  await screen.findByRole('tab', { name: 'Proposals', selected: true });
  expect(asked.filter(({ path }) => path.includes('/view/')).map(({ path }) => path)).toEqual([
    '/users/me/pending-activities/view/requests',
  ]);
  expect(loads().at(-1)?.body).toStrictEqual({ filtersByType: ['training', 'traditional_training'] });

  const change = () => act(() => store.dispatch(invalidateActivities()));
  const loadsAfterAVisit = async (whileAway?: () => void) => {
    const before = loads().length;
    act(() => NavigationService.navigate('TrainersHome'));
    whileAway?.();
    goBack();
    await act(settle);
    return loads().length - before;
  };
  expect([await loadsAfterAVisit(), await loadsAfterAVisit(), await loadsAfterAVisit(change)]).toEqual([1, 0, 1]);

  const before = loads().length;
  change();
  await act(settle);
  expect(loads()).toHaveLength(before + 1);
});

it('marks news as seen that a push has brought into the list in front before the poll tells of them', async () => {
  const { store, asked } = await openActivityTab({});
  const views = () => asked.filter(({ path }) => path.includes('/view/')).map(({ path }) => path);
  expect(views()).toEqual([]);
  const additionalData = { deepLink: 'tovanik://myactivities' };
  act(() => {
    shouldSilenceNotification({ title: 'Booking accepted', body: '', additionalData }, store.dispatch);
  });
  await act(settle);
  expect(views()).toEqual(['/users/me/pending-activities/view/upcoming']);
});

const visitAnotherApp = async (returnsAt = new Date()) => {
  sendSignal('appState', 'background');
  jest.setSystemTime(returnsAt);
  act(() => sendSignal('appState', 'active'));
  await act(settle);
};

describe('after a visit to another app', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 4, 5, 21), advanceTimers: true }));

  it('loads again when the poll tells of news, whose push was not heard', async () => {
    const { store, loads } = await openActivityTab({});
    const poll = async (upcomings: boolean) => {
      act(() => {
        store.dispatch(pendingActivitiesLoaded({ upcomings, requests: false, feedbacks: false }));
      });
      await act(settle);
      return loads().length;
    };
    await visitAnotherApp();
    const before = loads().length;
    expect([await poll(false), await poll(true), await poll(true)]).toEqual([before, before + 1, before + 1]);
  });

  it('shows what has ended, been paid or become due meanwhile, with the cards in sight until then', async () => {
    const ended = booking({ id: 'ended', riderName: 'Lisa' });
    const invoiced = booking({
      date: new Date(2025, 4, 6, 14).toISOString(),
      hasInvoice: true,
      invoiceStatus: 'Waiting',
    });
    let answer: object | Promise<object> = { body: [ended, invoiced] };
    const { loads } = await openActivityTab({
      profile: trainer,
      answer: ({ query }) => (query.has('skip') ? answer : undefined),
    });
    await screen.findByText('Waiting');

    let arrive = () => {};
    answer = new Promise((resolve) => {
      arrive = () => resolve({ body: [{ ...invoiced, invoiceStatus: 'Done' }] });
    });
    await visitAnotherApp(new Date(2025, 4, 6, 7));
    expect(screen.getByText('Lisa')).toBeTruthy();
    await act(async () => arrive());
    await screen.findByText('Done');
    expect(screen.getByText('Today')).toBeTruthy();
    expect(screen.queryByText('Lisa')).toBeNull();

    // Nothing is marked as seen, nor asked for, behind another screen.
    act(() => NavigationService.navigate('TrainersHome'));
    await visitAnotherApp();
    expect(loads()).toHaveLength(2);
    goBack();
    await act(settle);
    expect(loads()).toHaveLength(3);
  });

  it('shows a list that had failed', async () => {
    let answer: object = { status: 500 };
    await openActivityTab({ answer: ({ query }) => (query.has('skip') ? answer : undefined) });
    await screen.findByText('Try again');
    answer = { body: [booking({ trainerName: 'Eva' })] };
    await visitAnotherApp();
    await screen.findByText('Eva');
    expect(screen.queryByText('Try again')).toBeNull();
  });
});

it('tells the rider of a refused removal and shows the booking again', async () => {
  const { loads } = await openActivityTab({
    rows: [declined],
    answer: ({ method }) => (method === 'DELETE' ? { status: 400 } : undefined),
  });
  expect(screen.queryByRole('button', { name: 'Remove' })).toBeNull();
  await press('More info');
  await press('Remove');
  await screen.findByText('An unexpected error occurred.');
  await waitFor(() => expect(loads()).toHaveLength(2));
  await screen.findByText('Declined');
});

it('removes one booking at a double press, though the next moves under the finger', async () => {
  const { asked, loads } = await openActivityTab({ profile: trainer, rows: [declined, { ...declined, id: 'next' }] });
  for (const detail of [1, 2]) {
    const [topmost] = await screen.findAllByRole('button', { name: 'Remove' });
    fireEvent.click(topmost as HTMLElement, { detail });
  }
  await waitFor(() => expect(loads().length).toBeGreaterThan(1));
  expect(asked.filter(({ method }) => method === 'DELETE')).toHaveLength(1);
});

it('reloads the list in view after a removal, also when the trainer has gone on to another tab', async () => {
  const confirmations: (() => void)[] = [];
  const { loads } = await openActivityTab({
    profile: trainer,
    rows: [declined],
    answer: ({ method }) =>
      method === 'DELETE' ? new Promise((resolve) => confirmations.push(() => resolve({}))) : undefined,
  });
  const confirm = async () => {
    await waitFor(() => expect(confirmations).toHaveLength(1));
    await act(async () => confirmations.pop()?.());
  };
  await press('Proposals', 'tab');
  await press('Remove');
  await confirm();
  await press('Remove');
  await press('Requests', 'tab');
  await confirm();
  await waitFor(() =>
    expect(loads().map(({ path }) => path.replace('/activities/', ''))).toEqual([
      'upcoming',
      'requests/reversed',
      'requests/reversed',
      'requests',
      'requests',
    ]),
  );
});

it('falls back to the first tab when another fails, and shows the failure of the first', async () => {
  let failing = '/activities/history';
  await openActivityTab({ answer: ({ path }) => (path.startsWith(failing) ? { status: 500 } : undefined) });
  await press('Feedback', 'tab');
  await screen.findByText('Hi!');
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Upcoming');
  failing = '/activities';
  await press('Proposals', 'tab');
  await screen.findByText('Server error');
});

it('shows the trainer the next free and booked time, and asks again on return to the screen or the app', async () => {
  const times = (hour: number) => ({
    startTime: new Date(2025, 2, 5, hour).toISOString(),
    endTime: new Date(2025, 2, 5, hour, 45).toISOString(),
  });
  let nearest: object = { nextAvailableTimeSlotDate: '2025-03-05', nextAvailableTimeSlotTime: times(9) };
  await openActivityTab({
    profile: trainer,
    answer: ({ path }) => (path === '/TimeSlots/nearest' ? { body: nearest } : undefined),
  });
  await screen.findByText(/You don't have any added time slots yet/);
  nearest = { ...nearest, date: dayjs().format('YYYY-MM-DD'), bookedActivityTimes: times(14) };
  act(() => NavigationService.navigate('TrainersHome'));
  goBack();
  await screen.findByText('Mar 05, 09:00 - 09:45');
  expect(screen.getByText(/, 14:00 - 14:45/)).toBeTruthy();

  nearest = { ...nearest, bookedActivityTimes: times(17) };
  act(() => {
    sendSignal('appState', 'background');
    sendSignal('appState', 'active');
  });
  await screen.findByText(/, 17:00 - 17:45/);
});

it("leads the trainer from a card to the student, and from a rider's video to the recorder", async () => {
  const video = booking({ id: 'video', type: 'feedback', canObtainAudioFeedback: true });
  await openActivityTab({
    profile: trainer,
    rows: [booking(), video],
    answer: ({ path }) =>
      path === '/users/me/students/eva' ? { body: { name: 'Eva', age: 31, city: 'Lund' } } : undefined,
  });
  await press(/Rider:\s*Eva/);
  await expectInFront('StudentCard', { student: { id: 'eva', name: 'Eva', age: 31, city: 'Lund' } });
  goBack();
  await press('Play video');
  await expectInFront('AudioFeedback', { activity: video });
});
