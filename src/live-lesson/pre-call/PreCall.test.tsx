import { act, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import type { ScreenProps } from '@/navigator/routeParams';
import { createStore } from '@/state/store';
import { drawn, pass, press, tellStats } from '../quality/playedSession.testing';
import { checkPermissions } from '../session/checkPermissions';
import PreCall from './PreCall';

const mockNavigation = { isFocused: () => true, getState: jest.fn(), goBack: jest.fn() };

jest.mock('@/platform/live-video', () => require('../quality/playedSession.testing'));
jest.mock('../session/checkPermissions');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useRoute: () => ({}),
  useIsFocused: () => true,
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const open = async ({ isGranted = true, status = 200 } = {}) => {
  jest.mocked(checkPermissions).mockResolvedValue(isGranted);
  const asked = serve(() => ({ status, body: { id: 'test', token: 'key' } }));
  const props = { route: { params: { activity: { id: 'a', sessionId: 'lesson-a' } } } } as ScreenProps<'PreCall'>;
  drawScreen(<PreCall {...props} />, createStore());
  await pass();
  return () => asked.filter(({ path }) => path.endsWith('StreamQualityMetrics')).map(({ body }) => body);
};

const tell = (event: 'sessionConnected' | 'sessionReconnecting') => act(() => drawn.session?.eventHandlers[event]?.());
const offer = () => screen.getAllByRole('button').at(-1)?.textContent;

it('gives each try 15 seconds, and never takes back a connection that came in time', async () => {
  await open();
  await pass(14_999);
  expect(offer()).toBe('Connecting...');
  await pass(1);
  await press('Try again');
  await pass(14_000);
  expect(offer()).toBe('Connecting...');
  tell('sessionConnected');
  await pass(20_000);
  expect(offer()).toBe('JOIN SESSION');
  tell('sessionReconnecting');
  expect(offer()).toBe('Try again');
});

it("grades the connection, reports it every five seconds under the lesson's session, and forgets it with a new try", async () => {
  const reports = await open();
  for (let second = 0; second < 7; second++) {
    tellStats(second);
    await pass(1000);
  }
  expect([screen.getByText(/^Video:/).textContent, screen.getByText(/^Audio:/).textContent]).toEqual([
    'Video: Excellent',
    'Audio: Medium',
  ]);
  const data = expect.stringMatching(/^{"audioNetworkStats":{"audioStats":.*"videoNetworkStats":{"videoStats":/);
  expect(reports()).toEqual(Array(2).fill({ sessionId: 'lesson-a', platform: expect.any(String), data }));

  tell('sessionReconnecting');
  await press('Try again');
  expect(screen.getByText('Video:')).toBeTruthy();
});

it('shows the mean of the levels five times a second, and none while muted', async () => {
  await open();
  const hear = (...levels: number[]) =>
    act(() => {
      for (const level of levels) drawn.publisher?.eventHandlers?.audioLevel?.(level);
    });
  const shown = () => screen.getByRole('meter').getAttribute('aria-valuenow');

  hear(0.1, 0.4, 0.8);
  expect(shown()).toBe('10');
  await pass(200);
  expect(shown()).toBe('60');

  await press('Mute');
  await press('Switch');
  hear(1);
  await pass(200);
  expect(shown()).toBe('0');
  expect(drawn.publisher?.properties).toMatchObject({ publishAudio: false, cameraPosition: 'front' });
});

it('leaves the camera off without the permissions', async () => {
  await open({ isGranted: false });
  expect(drawn.session).toBeUndefined();
});

it('goes back once it has told that there is no test session', async () => {
  await open({ status: 500 });
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  await press('OK');
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});
