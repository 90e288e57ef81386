import { act, fireEvent, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import type { ScreenProps } from '@/navigator/routeParams';
import { sendSignal } from '@/platform/browser/signals';
import { createStore } from '@/state/store';
import { playHubs } from '../hub/hub.testing';
import GpsRoute from './GpsRoute';
import { formatRideDuration } from './rideTimes';

jest.mock('../map/MapView', () => ({ MapView: () => null }));

const mockNavigation = { goBack: jest.fn(), dispatch: jest.fn(), isFocused: jest.fn(), getState: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useRoute: () => ({ key: 'viewer' }),
}));
const { goBack } = mockNavigation;

const point = { latitude: 59, longitude: 17, speedKph: 12, headingDeg: null, accuracyM: 5, deltaDistanceKm: 0 };

let hubs: ReturnType<typeof playHubs>;
beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-05-01T11:40:00Z') });
  hubs = playHubs();
  goBack.mockClear();
  mockNavigation.isFocused.mockReturnValue(true);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const hear = (method: string, told?: object) => act(() => hubs.made[0]?.handlers.get(method)?.(told as never));

const press = async (name: string) => {
  fireEvent.click(screen.getByRole('button', { name }));
  await pass(1000);
};

const open = ({ completedDate = null as string | null, status = 200 } = {}) => {
  const details = { startedDate: '2026-05-01T10:00:00Z', syncDate: '2026-05-01T11:30:00Z', completedDate };
  const body = { ...details, publisher: { name: 'Lisa' }, horse: { name: 'Max' }, route: [point], hubUrl: 'a' };
  serve(() => ({ status, body }));
  const props = { route: { params: { eventId: 'a' } } } as ScreenProps<'GpsRoute'>;
  return drawScreen(<GpsRoute {...props} />, createStore());
};

test('each silence after a batch warns once, until the ride is completed', async () => {
  open();
  await pass(0);
  expect(screen.getByText('10 minutes ago (offline)')).toBeTruthy();
  await pass(400_000);
  expect(screen.queryByText('No location updates')).toBeNull();

  hear('users', { users: [{ actorType: 'publisher' }] });
  for (let silence = 0; silence < 2; silence += 1) {
    hear('watchPoints', { points: [point] });
    await pass(44_000);
    expect(screen.getByText('just now')).toBeTruthy();
    await pass(1000);
    expect(screen.getByText('a minute ago')).toBeTruthy();
    await pass(400_000);
    await press('OK');
    expect(screen.queryByText('No location updates')).toBeNull();
  }

  hear('watchPoints', { points: [point] });
  hear('completed');
  await pass(400_000);
  await press('Cancel');
  expect(screen.queryByText(/No location updates|ago|kph/)).toBeNull();
  expect(goBack).not.toHaveBeenCalled();
});

test('a phone that was put away warns of no silence until the rider has been silent before its owner', async () => {
  open();
  await pass(0);
  hear('watchPoints', { points: [point] });
  act(() => sendSignal('appState', 'background'));
  await pass(400_000);
  act(() => sendSignal('appState', 'active'));
  await pass(179_000);
  expect(screen.queryByText('No location updates')).toBeNull();
  await pass(2000);
  expect(screen.getByText('No location updates')).toBeTruthy();
  await press('OK');
});

test("closing a friend's finished ride spares the tracker that was opened over it", async () => {
  open();
  await pass(0);
  mockNavigation.isFocused.mockReturnValue(false);
  mockNavigation.getState.mockReturnValue({ routes: [{ key: 'home' }, { key: 'viewer' }, { key: 'tracker' }] });
  hear('completed');
  await pass(1000);
  await press('OK');
  expect(goBack).not.toHaveBeenCalled();
  expect(mockNavigation.dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: 'POP', source: 'viewer' }));
});

test("an ended ride shows the server's duration and nothing live", async () => {
  const { unmount } = open({ completedDate: '2026-05-01T11:35:00Z' });
  await pass(0);
  expect(screen.getByText('1h 30m')).toBeTruthy();
  expect(screen.queryByText(/ago|kph|offline/)).toBeNull();
  unmount();
  await pass(0);
  expect(hubs.said).toEqual(['a start', 'a stop']);
});

test('a ride that fails to load says so and is left', async () => {
  open({ status: 403 });
  await pass(1000);
  expect(goBack).not.toHaveBeenCalled();
  await press('OK');
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a screen that is left while it loads connects to nothing', async () => {
  open().unmount();
  await pass(1000);
  expect(hubs.made).toEqual([]);
});

test.each([
  [-3, '0s'],
  [59.6, '60s'],
  [1020, '17m'],
  [150.4 * 60, '2h 30m'],
  [119.8 * 60, '2h 0m'],
])('%s seconds read %s', (seconds, text) => {
  expect(formatRideDuration(seconds * 1000)).toBe(text);
});
