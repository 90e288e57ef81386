import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import type { ActivityRecord } from '@/core/api';
import { type Asked, serve } from '@/core/api/testServer';
import { settings } from '@/core/settings';
import { NavigationService, navigationRef } from '@/navigator/NavigationService';
import type { RouteParams } from '@/navigator/routeParams';
import { systemAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import type { PublisherProps, SessionProps, SubscriberProps } from '@/platform/live-video';
import { permissions } from '@/platform/permissions';
import { createStore } from '@/state/store';
import TrainingConnect from '../audio-lesson/TrainingConnect';
import VideoAndAudio from './VideoAndAudio';

const mockService: {
  tokens: string[];
  publishers: number;
  session?: SessionProps;
  own?: PublisherProps;
  others?: SubscriberProps;
} = { tokens: [], publishers: 0 };
jest.mock('@/platform/live-video', () => ({
  Session: (props: SessionProps) => {
    mockService.session = props;
    require('react').useState(() => mockService.tokens.push(props.token));
    return props.children;
  },
  Publisher: (props: PublisherProps) => {
    mockService.own = props;
    require('react').useState(() => (mockService.publishers += 1));
  },
  Subscriber: (props: SubscriberProps) => void Object.assign(mockService, { others: props }),
}));
const mockCue = jest.fn();
jest.mock('../soundPlayers', () => ({
  getLocalizedSoundPlayer: (name: string) => ({ play: () => mockCue(name), release: () => undefined }),
}));

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(mockService, { tokens: [], publishers: 0 });
  mockCue.mockClear();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const Stack = createNativeStackNavigator<RouteParams>();
const Nothing = () => null;
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.click(button(name));
const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;
const session = () => mockService.session?.eventHandlers ?? {};
const erik = (connectionId: string) => ({ connectionId, data: '{"type":"Trainer","name":"Erik L","photo":"e.png"}' });

const booking = (fields?: Partial<ActivityRecord>) =>
  ({ id: 'lesson', sessionId: 'session', trainerId: 'erik', trainerName: 'Erik', ...fields }) as ActivityRecord;
const goBack = () => act(() => void NavigationService.back());

const enter = async (route: 'TrainingPublish' | 'TrainingConnect' = 'TrainingPublish', activity = booking()) => {
  act(() => NavigationService.navigate(route, { activity }));
  await wait(500);
};

type Answer = { status?: number; body?: unknown };

const openApp = (answer?: (asked: Asked) => Answer | Promise<Answer> | undefined) => {
  const asked = serve((request) => answer?.(request) ?? { body: { token: 'first', id: 'r1' } });
  const store = createStore();
  drawScreen(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="ActivityHome" component={Nothing} />
        <Stack.Screen name="TrainingPublish" component={VideoAndAudio} />
        <Stack.Screen name="TrainingConnect" component={TrainingConnect} />
        <Stack.Screen name="StreamingQuality" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );
  const recordingCalls = () => asked.flatMap(({ path }) => path.match(/archive.*/) ?? []);
  return { store, asked, recordingCalls };
};

const endSession = () => {
  press('Pause');
  press('End session');
};

const hold = async (name: string, ms: number) => {
  const microphone = button(`Microphone: ${name}`);
  fireEvent.keyDown(microphone, { key: 'Enter' });
  await wait(ms);
  fireEvent.keyUp(microphone, { key: 'Enter' });
};

it('toggles the microphone after three seconds of holding, once, and reminds of every muting', async () => {
  openApp();
  await enter('TrainingConnect');
  expect(mockService.own?.properties).toEqual({ name: 'riderStream', videoTrack: false, publishAudio: true });
  await hold('Mute', 2900);
  await wait(1000);
  expect(mockCue).not.toHaveBeenCalled();

  await hold('Mute', 7000);
  expect(mockService.own?.properties.publishAudio).toBe(false);
  expect(isShown(/You are muted/)).toBe(false);
  press(/Hold for 3 seconds/);
  press(/You are muted/);
  expect(isShown(/You are muted/)).toBe(false);

  await hold('Unmute', 3000);
  await hold('Mute', 3000);
  expect(isShown(/You are muted/)).toBe(true);
  expect(mockCue.mock.calls.flat()).toEqual(['muted.m4a', 'unmuted.m4a', 'muted.m4a']);
});

describe.each([
  ['ended', endSession],
  ['left', goBack],
])('a lesson that is %s', (_way, leave) => {
  it('stops its recording once', async () => {
    const { asked, recordingCalls } = openApp();
    await enter();
    press('Record');
    await wait(900);
    press('Record');
    expect(recordingCalls()).toEqual([]);
    await wait(2600);
    expect(asked.at(-1)?.body).toEqual({ name: 'Erik' });
    expect(screen.getByRole('timer').textContent).toBe('00:02 / 00:03');
    leave();
    await wait(2000);
    expect(recordingCalls()).toEqual(['archive', 'archive/r1/stop']);
  });

  it('offers to stop its recording again when the server refuses', async () => {
    const refusal = { status: 500 };
    const { recordingCalls } = openApp(({ path }) => (path.endsWith('/stop') ? refusal : undefined));
    await enter();
    press('Record');
    await wait(2000);
    leave();
    await wait(1000);
    refusal.status = 200;
    press('Try again');
    await wait(1000);
    expect(recordingCalls()).toEqual(['archive', 'archive/r1/stop', 'archive/r1/stop']);
    expect(isShown('Try again')).toBe(false);
  });

  it('stops a recording whose start is answered afterwards', async () => {
    let answerStart = (_answer: Answer) => {};
    const { recordingCalls } = openApp(({ path }) =>
      path.endsWith('/archive') ? new Promise((resolve) => (answerStart = resolve)) : undefined,
    );
    await enter();
    press('Record');
    await wait(1000);
    press('Stop recording');
    await wait(1000);
    leave();
    await wait(1000);
    expect(recordingCalls()).toEqual(['archive']);
    answerStart({ body: { id: 'late' } });
    await wait(1000);
    expect(recordingCalls()).toEqual(['archive', 'archive/late/stop']);
  });
});

it('starts and stops its recording though a pause follows the press at once', async () => {
  const { recordingCalls } = openApp();
  await enter();
  for (const name of ['Record', 'Stop recording']) {
    press(name);
    await wait(300);
    press('Pause');
    await wait(1000);
    press('Continue session');
  }
  expect(recordingCalls()).toEqual(['archive', 'archive/r1/stop']);
});

it('takes over a running recording, and goes on showing it when its stop fails', async () => {
  const { recordingCalls } = openApp(({ path }) =>
    path.endsWith('/stop') ? { status: 500 } : { body: { token: 'first', archiveId: 'old' } },
  );
  await enter();
  act(() => session().sessionConnected?.());
  press('OK');
  expect(isShown(/push the red button/)).toBe(false);
  press('Stop recording');
  await wait(1100);
  expect(recordingCalls()).toEqual(['archive/old/stop']);
  expect(isShown('Recording error')).toBe(true);
  expect(button('Stop recording')).toBeTruthy();
  act(() => session().sessionReconnecting?.());
  expect([isShown('Recording error'), isShown('Connecting...')]).toEqual([false, true]);
});

it("uses neither the token nor the trainer of the lesson before, and records nothing with the partner's expert", async () => {
  const { store } = openApp(({ path }) => (path.includes('/next/') ? { body: { token: 'second' } } : undefined));
  await enter();
  act(() => session().connectionCreated?.(erik('a')));
  goBack();
  await wait(1000);
  await enter('TrainingPublish', booking({ sessionId: 'next', trainerId: settings.insuranceTrainerId }));
  expect(mockService.tokens).toEqual(['first', 'second']);
  expect(store.getState().training.trainer).toBeNull();
  press('OK');
  expect([/Hold for/, /To record/, 'LIVE'].map(isShown)).toEqual([true, false, false]);
  expect(screen.queryByRole('button', { name: 'Record' })).toBeNull();
});

it.each(['TrainingPublish', 'TrainingConnect'] as const)(
  '%s says that its token was refused, and can be left or tried again',
  async (route) => {
    let status = 409;
    openApp(() => ({ status, body: { token: 'first' } }));
    await enter(route);
    expect(isShown("Couldn't join the session")).toBe(true);
    press('Back');
    expect(NavigationService.activeRouteName).toBe('ActivityHome');

    await enter(route);
    status = 200;
    press('Try again');
    await wait(100);
    expect(mockService.tokens).toEqual(['first']);
    expect(isShown('The session is paused')).toBe(false);
  },
);

it('keeps its session under its own connection test, then films anew, and keeps it under no other screen', async () => {
  openApp();
  await enter();
  act(() => NavigationService.navigate('StreamingQuality', { afterStreamingError: true }));
  await wait(20_000);
  expect(mockService.publishers).toBe(1);
  goBack();
  await wait(500);
  expect([mockService.tokens.length, mockService.publishers]).toEqual([1, 2]);
  act(() => NavigationService.navigate('StreamingQuality'));
  goBack();
  expect(mockService.tokens).toHaveLength(2);
});

it('rebuilds a lost session every ten seconds, and offers the connection test at the fifth time alone', async () => {
  openApp();
  await enter();
  await wait(20_000);
  expect(mockService.tokens).toHaveLength(1);
  act(() => mockService.own?.eventHandlers?.error?.({}));
  act(() => session().sessionDisconnected?.());
  for (const built of [3, 4, 5, 6]) {
    expect(isShown(/poor network/)).toBe(false);
    await wait(10_000);
    expect(mockService.tokens).toHaveLength(built);
  }
  press('Cancel');
  await wait(10_000);
  expect(isShown(/poor network/)).toBe(false);
  act(() => session().sessionConnected?.());
  await wait(20_000);
  expect(mockService.tokens).toHaveLength(7);
  expect(isShown('Connecting...')).toBe(false);
});

it('closes after half an hour alone, counted anew from a restart, without asking for a rating', async () => {
  const { store } = openApp();
  await enter('TrainingPublish', booking({ trainerId: settings.insuranceTrainerId }));
  act(() => session().connectionCreated?.({ connectionId: 'odd', data: 'no json' }));
  await wait(2_000_000);
  act(() => mockService.own?.eventHandlers?.error?.({}));
  await wait(1_799_000);
  expect(NavigationService.activeRouteName).toBe('TrainingPublish');
  await wait(1000);
  expect(NavigationService.activeRouteName).toBe('ActivityHome');
  expect(store.getState().training.showRatingSessionPopup).toBe(false);
});

it('keeps a trainer who came back before his old connection ended, and shows his photo while his camera is off', async () => {
  openApp();
  await enter();
  press(/Switch between/);
  const hasPhoto = () => screen.queryByRole('img', { name: 'Erik L' }) !== null;
  act(() => {
    session().connectionCreated?.(erik('old'));
    session().connectionCreated?.(erik('new'));
    session().connectionDestroyed?.(erik('old'));
  });
  expect(hasPhoto()).toBe(true);
  act(() => session().streamCreated?.({ streamId: 's', name: 'trainerStream', width: 4, height: 3, hasVideo: true }));
  act(() => mockService.others?.eventHandlers?.videoDisabled?.({ streamId: 's', reason: 'quality' }));
  expect(hasPhoto()).toBe(false);
  act(() => mockService.others?.eventHandlers?.videoDisabled?.({ streamId: 's', reason: 'publishVideo' }));
  expect(hasPhoto()).toBe(true);
});

it('joins nothing when a newer Android refuses the phone state, and leaves through the settings', async () => {
  jest.replaceProperty(device, 'androidApiLevel', 31);
  jest.spyOn(permissions, 'request').mockImplementation(async (kind) => (kind === 'phoneState' ? 'denied' : 'granted'));
  const alert = jest.spyOn(systemAlert, 'show').mockReturnValue();
  const openSettings = jest.spyOn(links, 'openAppSettings').mockResolvedValue();
  openApp();
  await enter();
  expect(mockService.tokens).toEqual([]);
  const [title, , buttons] = alert.mock.calls[0] ?? [];
  expect(title).toBe('Access to the microphone, camera and phone state');
  await act(async () => buttons?.[0]?.onPress?.());
  expect(openSettings).toHaveBeenCalled();
  expect(NavigationService.activeRouteName).toBe('ActivityHome');
});
