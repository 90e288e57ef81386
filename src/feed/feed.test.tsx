import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import type { ReactElement } from 'react';
import { drawScreen } from '@/components/testWindow';
import { serve, settle } from '@/core/api/testServer';
import { NavigationService } from '@/navigator/NavigationService';
import { shouldSilenceNotification } from '@/navigator/push/foregroundDecision';
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { sendSignal } from '@/platform/browser/signals';
import { share } from '@/platform/share';
import { loadRequiredActions } from '@/state/payout-account';
import { createStore } from '@/state/store';
import { GpsTrackerConnection } from '@/training-diary/GpsTrackerConnection';
import { HorseEventCalendar } from '@/training-diary/HorseEventCalendar';
import { GpsTrackerInvitations } from './banners/GpsTrackerInvitations';
import { InviteTrainers } from './banners/InviteTrainers';
import { RequiredActions } from './banners/RequiredActions';
import { StartGpsBanner } from './banners/StartGpsBanner';
import { gpsInvitations } from './gpsInvitations';
import { HorsesCardsCarousel } from './horses/HorsesCardsCarousel';
import SharedHorsesCarousel from './horses/SharedHorsesCarousel';
import { DailyFeedFeaturePromotionCard } from './news/DailyFeedFeaturePromotionCard';
import { RiderStatistics, TrainerStatistics } from './statistics/statisticsCards';
import { useFreshCards } from './useFreshCards';

const open = (card: ReactElement, id = 'a1') => {
  const store = createStore();
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id, type: 'Rider' } });
  return { store, ...drawScreen(<NavigationContainer>{card}</NavigationContainer>, store) };
};

const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }));

const horse = (name: string, may: boolean) => ({
  id: name,
  name,
  allowedActions: { updateHorse: may, createEvents: may, createBooking: may },
});
const horses = [horse('Max', false), horse('Saga', true)];

let navigate: jest.SpyInstance;
beforeEach(() => {
  navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('shows the first required action with its deadline, until it is closed', async () => {
  const requiredActions = [
    { type: 'CURRENTLY_DUE_REQUIREMENTS', deadline: '2026-03-05T12:00:00' },
    { type: 'UNPAID_INVOICE' },
  ];
  serve(() => ({ body: { requiredActions } }));
  const { store } = open(<RequiredActions />);
  store.dispatch(loadRequiredActions());
  await press('Please update the payout account information until March 05 to keep it enabled.');
  expect(navigate).toHaveBeenCalledWith('Payments');
  await press(/^Close/);
  expect(screen.queryByRole('button')).toBeNull();
});

describe('invitations to follow a ride', () => {
  const MINUTE = 60_000;
  const invitation = (name: string, minutes: number) => ({
    horseEvent: { id: name },
    user: { name },
    invalidateAt: new Date(Date.now() + minutes * MINUTE).toISOString(),
  });
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const serveInvitations = (answer: () => object[] | Promise<object[]>) => {
    const asked = serve(async () => ({ body: { invitations: await answer() } }));
    return (wanted = 'GET') => asked.filter(({ method, path }) => method === wanted && path.endsWith('/invitations'));
  };
  beforeEach(() => jest.useFakeTimers());

  it('stand there at once when they were asked for before the feed opened', async () => {
    const loads = serveInvitations(() => [invitation('Moa', 10)]);
    gpsInvitations.ask();
    await pass(10);
    open(<GpsTrackerInvitations />);
    expect(screen.queryByText('Follow Moa now')).not.toBeNull();
    await pass(10);
    expect(loads()).toHaveLength(1);
  });

  it('are loaded again at each expiry, though one has expired already', async () => {
    const invitations = [invitation('Moa', 10), invitation('Ida', -1), invitation('Lisa', 5)];
    const loads = serveInvitations(() => invitations);
    open(<GpsTrackerInvitations />);
    const counts = [];
    for (const minutes of [4.9, 0.2, 5, 60]) {
      await pass(minutes * MINUTE);
      counts.push(loads().length);
    }
    expect(counts).toEqual([1, 2, 3, 3]);
  });

  it('are loaded again for their own pushes and for ended rides, and closed one by one', async () => {
    const calls = serveInvitations(() => [invitation('Moa', 10), invitation('Lisa', 5)]);
    const { store } = open(<GpsTrackerInvitations />);
    const pushes: Record<string, string>[] = [{ other: 'x' }, { gpsInviteEventId: 'Lisa' }];
    const silenced = pushes.map((additionalData) =>
      shouldSilenceNotification({ title: '', body: '', additionalData }, store.dispatch),
    );
    GpsTrackerConnection.completedEmitter.emitEvent();
    await pass(10);
    expect([calls().length, silenced]).toEqual([3, [false, false]]);

    fireEvent.click(screen.getByRole('button', { name: 'Close: Follow Moa now' }));
    await pass(10);
    expect(screen.getAllByText(/^Follow/).map(({ textContent }) => textContent)).toEqual(['Follow Lisa now']);
    expect(calls('DELETE').map(({ path }) => path)).toEqual(['/trainingDiary/event/Moa/ride/invitations']);
  });

  it('come with the return to the app, but not with a glance at the notification centre', async () => {
    let invitations: object[] = [];
    const loads = serveInvitations(() => invitations);
    open(<GpsTrackerInvitations />);
    await pass(10);
    invitations = [invitation('Moa', 10)];
    for (const state of ['inactive', 'active', 'background', 'inactive', 'active'] as const)
      sendSignal('appState', state);
    await pass(10);
    expect(screen.queryByText('Follow Moa now')).not.toBeNull();
    expect(loads()).toHaveLength(2);
  });

  it('start no timer for an answer that comes after the card is gone', async () => {
    const loads = serveInvitations(() => new Promise((answer) => setTimeout(answer, 1000, [invitation('Moa', 1)])));
    const { unmount } = open(<GpsTrackerInvitations />);
    await pass(10);
    unmount();
    await pass(10 * MINUTE);
    expect(loads()).toHaveLength(1);
  });
});

it.each([
  [{ isShared: true, activityType: 'mail' }, 'success', { method: 'mail' }],
  [{ isShared: false }, 'failed', {}],
])('tells how an invitation to the app ended: %j', async (outcome, result, method) => {
  const sheet = jest.spyOn(share, 'open').mockResolvedValue(outcome);
  const [attributed, counted] = [jest.spyOn(attribution, 'logEvent'), jest.spyOn(analytics, 'logEvent')];
  open(<InviteTrainers />);
  await press('Invite here');
  await waitFor(() => expect(attributed).toHaveBeenCalledWith(`rider_feed_user_invite_${result}`));
  expect(counted).toHaveBeenCalledWith('share', { content_type: 'store-link', item_id: 'invite-trainer', ...method });
  expect(sheet.mock.calls[0]?.[0].message?.match(/https:/g)).toHaveLength(2);
});

it.each([
  ['', 'Start', 1],
  ['7f', 'Start', 1],
  ['80', 'Start GPS', 2],
  ['a0', 'Start GPS', 2],
])('starts one ride for two presses of the person "%s" on "%s"', async (id, label, design) => {
  serve(() => ({ body: horses }));
  const start = jest.spyOn(HorseEventCalendar, 'startRideOrTellWhyNot').mockReturnValue(new Promise(() => undefined));
  const counted = jest.spyOn(analytics, 'logEvent');
  open(<StartGpsBanner />, id);
  await press(label);
  await waitFor(() => expect(start).toHaveBeenCalledWith('Saga'));
  await press(label);
  expect(counted.mock.calls).toEqual([
    ['feed_gps_tracker_press', { design }],
    ['feed_gps_tracker_start', { design }],
  ]);
});

it('says that no ride starts when the horses cannot be loaded', async () => {
  serve(() => ({ status: 500 }));
  open(<StartGpsBanner />);
  await press(/^Start/);
  expect(await screen.findByText('An unexpected error occurred.')).not.toBeNull();
});

describe('horses', () => {
  it('come back after a failed load, each with what the rider may do', async () => {
    let status = 500;
    serve(() => ({ status, body: horses }));
    const { store } = open(<HorsesCardsCarousel />);
    await screen.findByText('An unexpected error occurred.');
    status = 200;
    await press('Try again');
    const max = within(await screen.findByRole('group', { name: 'Max' }));
    expect(max.getAllByText(/./).map(({ textContent }) => textContent)).toEqual(['Max', 'Feed', 'Diary']);
    expect(within(screen.getByRole('group', { name: 'Saga' })).queryByText('Activity')).not.toBeNull();

    fireEvent.click(max.getByText('Feed'));
    expect(navigate).toHaveBeenCalledWith('EditHorse', { horseId: 'Max', initialTab: 1 });
    expect(store.getState().trainingDiary.selectedHorsesIds).toEqual(['Max']);
  });

  it.each([
    [200, horses, 'Horses shared with meView allMaxSaga'],
    [200, [], ''],
    [500, [], 'Server errorTry again'],
  ])('of a trainer, answered with %i', async (status, body, shown) => {
    serve(() => ({ status, body }));
    const { container, store } = open(<SharedHorsesCarousel />);
    await waitFor(() => expect(store.getState().trainingDiary.horses.loading).toBe(false));
    expect(container.textContent).toBe(shown);
  });

  it.each([
    ['are passed over for the daily feed until one may be booked for', horses, { horseId: 'Saga', initialTab: 1 }],
    ['are made first where the daily feed has none', [], { horseId: null }],
  ])('%s', async (_, body, params) => {
    serve(({ path }) => ({ body: path.endsWith('/my') ? body : [] }));
    open(<DailyFeedFeaturePromotionCard />);
    await press(/Daily Feed/);
    await waitFor(() => expect(navigate).toHaveBeenCalledWith('EditHorse', expect.objectContaining(params)));
  });
});

const FreshCards = () => {
  useFreshCards();
  return (
    <>
      <RequiredActions />
      <TrainerStatistics />
      <SharedHorsesCarousel />
    </>
  );
};

it('shows what others changed while the app was away, and keeps the cards when that cannot be asked', async () => {
  const spanOn = (date: string) => ({ date, startTime: `${date}T14:00:00`, endTime: `${date}T15:00:00` });
  const unpaid = 'You have an unpaid invoice.';
  let answer = { status: 200, date: '2020-03-05', horses, requiredActions: [{ type: 'UNPAID_INVOICE' }] };
  serve(({ path }) => ({
    status: answer.status,
    body: path.endsWith('/my')
      ? answer.horses
      : { requiredActions: answer.requiredActions, nearestSlots: { nextBooking: spanOn(answer.date) } },
  }));
  const comeBack = () =>
    act(async () => {
      sendSignal('appState', 'background');
      sendSignal('appState', 'active');
    });
  const { store } = open(<FreshCards />);
  store.dispatch(loadRequiredActions());
  await screen.findByText(/^Mar 05/);
  await screen.findByText(unpaid);
  answer.status = 500;
  await comeBack();
  await act(settle);
  for (const shown of [/^Mar 05/, 'Max', unpaid]) expect(screen.queryByText(shown)).not.toBeNull();

  answer = { status: 200, date: '2020-03-06', horses: [horse('Moa', false)], requiredActions: [] };
  await comeBack();
  await screen.findByText(/^Mar 06/);
  await screen.findByText('Moa');
  for (const gone of ['Max', unpaid]) expect(screen.queryByText(gone)).toBeNull();
});

describe('statistics', () => {
  const achievements = { obtained: 7, total: 20, obtainedThisWeek: 2 };
  const sessions = { weekMinutes: 95, monthMinutes: 0, totalMinutes: 0 };
  const span = { date: '2020-03-05', startTime: '2020-03-05T14:00:00', endTime: '2020-03-05T15:00:00' };

  it.each([
    [<RiderStatistics key={1} />, { sessions, achievements }, '1/2', '1.6 h'],
    [<RiderStatistics key={2} />, { achievements }, '1/1', 'My achievements'],
    [<RiderStatistics key={3} />, { sessions }, '1/1', 'My trainings'],
    [<TrainerStatistics key={4} />, { achievements, nearestSlots: {} }, '1/1', 'My achievements'],
    [<TrainerStatistics key={5} />, { achievements, nearestSlots: { nextBooking: span } }, '1/2', /^Mar 05, .*:00 - /],
  ])('have a slide for each part of the answer (%#)', async (card, body, dots, shown) => {
    serve(() => ({ body }));
    open(card);
    await screen.findByRole('img', { name: dots });
    expect(screen.queryAllByText(shown)).not.toEqual([]);
  });

  it.each([
    [achievements, ['0-35', '25-35']],
    [{ ...achievements, obtainedThisWeek: 7 }, ['0-35']],
    [{ obtained: 0, total: 0, obtainedThisWeek: 0 }, []],
  ])('draw %j', async (counts, bars) => {
    serve(() => ({ body: { achievements: counts } }));
    open(<RiderStatistics />);
    const drawn = [...(await screen.findByTestId('achievements-bar')).querySelectorAll('div')].map(({ style }) => {
      const from = Number.parseFloat(style.left || '0');
      return `${Math.round(from)}-${Math.round(from + Number.parseFloat(style.width))}`;
    });
    expect(drawn).toEqual(bars);
  });
});
