import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import type { Horse, HorseEventSummary } from '@/core/api';
import { serve } from '@/core/api/testServer';
import { setTimeZone } from '@/core/format/setTimeZone.testing';
import { t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import { chooseHorseToCreateEvent } from './chooseHorseToCreateEvent';
import { LocationPermission } from './gps/LocationPermission';
import { HorseEventCalendar } from './HorseEventCalendar';
import { testHorse } from './testHorse';

const saga = testHorse('Saga');
const max = testHorse('Max', { isSharedWithMe: true }, { createEvents: false });
const retired = testHorse('Ludde', { isReadOnly: true });

const start = ({ horses = [] as Horse[], trackStatus = 200 } = {}) => {
  const store = createStore();
  saveStore(store);
  const asked = serve(({ path }) =>
    path.endsWith('/horses/my') ? { body: horses } : { status: trackStatus, body: { id: 'ride' } },
  );
  const opened = jest.spyOn(NavigationService, 'open').mockImplementation();
  drawScreen(<div />, store);
  return { asked, opened: opened.mock.calls };
};

/** Starts a flow that opens a dialog, without waiting for its end. */
const begin = <Result,>(flow: () => Promise<Result>) => act(async () => ({ end: flow() }));

const press = async (text: string) => fireEvent.click(await screen.findByText(text));

beforeEach(() => {
  setTimeZone('America/New_York');
  jest.useFakeTimers({ now: new Date('2026-03-07T14:35:20-05:00'), advanceTimers: true });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each([
  ['2026-03-06', 'logged', '2026-03-06T19:00:00.000Z'],
  ['2026-03-07', 'logged', '2026-03-07T19:00:00.000Z'],
  // The clocks go forward in that night.
  ['2026-03-08', 'planned', '2026-03-08T18:00:00.000Z'],
])('opens a new event of %s as %s, at the present hour', (day, eventType, date) => {
  const { opened } = start();
  HorseEventCalendar.goToCreateHorseEventScreen(saga, day);
  expect(opened).toMatchObject([['CreateHorseEvent', { eventType, horsesIds: ['Saga'], defaultValues: { date } }]]);
});

it('opens nothing for a read-only horse', () => {
  const { opened } = start();
  act(() => {
    HorseEventCalendar.goToCreateHorseEventScreen(retired, '2026-03-08');
    HorseEventCalendar.goToCreateReminder([saga, max, retired], 34);
  });
  expect(opened).toEqual([]);
  expect(screen.queryByText('Not enough persmissions')).toBeNull();
});

it("lists a day's entries with their times, and opens a day of analyses by its date", async () => {
  const { opened } = start();
  const event: HorseEventSummary = {
    id: 'e',
    horseId: 'Saga',
    horseName: 'Saga',
    eventType: 'logged',
    start: '2026-03-06T14:30:00Z',
    duration: 90,
    hasAttachments: true,
  };
  const entries = [{ date: '2026-03-06', analysesCount: 2 }, event];
  await begin(() => HorseEventCalendar.showDayWithEventsActionSheetAsync(saga, entries, '2026-03-06', false));
  await screen.findByText('09:30 - 11:00');
  expect(screen.queryByLabelText('Has attachments')).toBeNull();
  expect(screen.queryByText('New activity')).toBeNull();
  await press('AI Analytics');
  await waitFor(() => expect(opened).toMatchObject([['CreateAnalyticsHorseEvent', { date: '2026-03-06' }]]));
});

describe('the quick ride', () => {
  const permit = (isPermitted: boolean) =>
    jest.spyOn(LocationPermission, 'hasLocationPermission').mockResolvedValue(isPermitted);

  it('makes one event however often it is asked for, and opens that event when it stops', async () => {
    const { asked, opened } = start();
    permit(true);
    await Promise.all([
      HorseEventCalendar.startQuickGpsTracker('Saga'),
      HorseEventCalendar.startQuickGpsTracker('Saga'),
    ]);
    expect(asked.map(({ target }) => target)).toEqual(['/trainingDiary/event/planned/track?horseId=Saga']);
    Reflect.get(opened[0]?.[1] ?? {}, 'onStopTracking')();
    expect(opened).toMatchObject([
      ['GpsTracker', { eventId: 'ride' }],
      ['EditHorseEvent', { eventId: 'ride', horseId: 'Saga' }],
    ]);
  });

  it('takes its event back when the tracker could not start, for want of a network too', async () => {
    const { opened } = start();
    permit(true);
    await HorseEventCalendar.startQuickGpsTracker('Saga');
    let isConnected = false;
    const asked = serve(() => {
      if (!isConnected) throw new TypeError('Failed to fetch');
      return {};
    });
    Reflect.get(opened[0]?.[1] ?? {}, 'onStartFailed')();
    await waitFor(() => expect(asked).toHaveLength(1));
    isConnected = true;
    const deletion = { method: 'DELETE', path: '/trainingDiary/event/ride' };
    await waitFor(() => expect(asked.slice(0, 2)).toMatchObject([deletion, deletion]), { timeout: 3000 });
  });

  it.each([
    ['leaves a refused location to the permission to explain', false, 0],
    ['says so when its event is refused', true, 1],
  ])('opens nothing and %s', async (_, isPermitted, calls) => {
    const { asked, opened } = start({ trackStatus: 500 });
    permit(isPermitted);
    const { end } = await begin(() => HorseEventCalendar.showCreateEventActionSheetAsync(saga));
    await press('Start GPS tracking');
    await act(() => end);
    expect(asked).toHaveLength(calls);
    expect(screen.queryAllByText(t('General.UNEXPECTED_ERROR'))).toHaveLength(calls);
    expect(opened).toEqual([]);
  });
});

describe('the choice of a horse', () => {
  it('leads to the form for a new horse when no horse takes events', async () => {
    const { opened } = start({ horses: [max] });
    expect(await chooseHorseToCreateEvent()).toBeUndefined();
    expect(opened).toEqual([['EditHorse', { horseId: null, dontPeformNavigationOnSave: false }]]);
  });

  it('asks even about the only horse, unless it may choose by itself', async () => {
    const { asked } = start({ horses: [max, saga] });
    expect(await chooseHorseToCreateEvent({ autoSelectIfOneHorse: true })).toEqual(saga);
    const { end } = await begin(chooseHorseToCreateEvent);
    await screen.findByText('Select horse');
    expect(screen.queryByText('Max')).toBeNull();
    await press('Saga');
    expect(await end).toEqual(saga);
    expect(asked).toHaveLength(1);
  });
});
