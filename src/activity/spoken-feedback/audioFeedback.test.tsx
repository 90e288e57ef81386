import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import type { ActivityRecord } from '@/core/api';
import { serve } from '@/core/api/testServer';
import type { ScreenProps } from '@/navigator/routeParams';
import { audioRecorder } from '@/platform/audio-recorder';
import { permissions } from '@/platform/permissions';
import { openSound } from '@/platform/sound';
import { transfer } from '@/platform/transfer';
import { Video } from '@/platform/video';
import { connectFeedbackServices } from '@/state/feedback';
import { createStore } from '@/state/store';
import AudioFeedback from './AudioFeedback';

jest.mock('@/platform/video', () => ({ Video: jest.fn(() => null) }));
jest.mock('@/platform/sound', () => ({ openSound: jest.fn() }));
let mockIsAwake = false;
jest.mock('@/platform/keep-awake', () => ({
  useKeepAwake: () =>
    jest.requireActual('react').useEffect(() => {
      mockIsAwake = true;
      return () => {
        mockIsAwake = false;
      };
    }, []),
}));

type Props = ScreenProps<'AudioFeedback'>;

const activity = { id: 'a1', type: 'feedback', video: 'https://files.example/ride.mp4' } as ActivityRecord;
const video = () => jest.mocked(Video).mock.lastCall?.[0];
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.click(button));
};

afterEach(() => jest.restoreAllMocks());

const open = (params: Props['route']['params'] = { activity }, sendStatus = 200) => {
  const asked = serve(({ path }) => {
    if (path.includes('uploadAudioUrl')) return { body: { uploadUrl: 'https://files.example/put' } };
    if (path.includes('sendFeedback')) return { status: sendStatus, body: {} };
    return path.includes('/a1') ? { body: { ...activity, status: 'finished' } } : { status: 404, body: {} };
  });
  const leave = jest.fn();
  connectFeedbackServices({
    isAudioFeedbackWantedAgain: jest.fn(),
    leaveAudioFeedback: leave,
  });
  const recording = { seconds: jest.fn(() => 0), pause: jest.fn(), resume: jest.fn(), stop: jest.fn() };
  const start = jest.spyOn(audioRecorder, 'start').mockResolvedValue(recording);
  jest.spyOn(audioRecorder, 'urlOf').mockImplementation((name) => `file:///${name}`);
  const permission = jest.spyOn(permissions, 'request').mockResolvedValue('granted');
  const upload = jest
    .spyOn(transfer, 'upload')
    .mockImplementation(() => Object.assign(Promise.resolve({ status: 200, text: '' }), { cancel: jest.fn() }));
  const sound = { play: jest.fn(), pause: jest.fn(), seek: jest.fn(), seconds: () => 0, release: jest.fn() };
  jest.mocked(openSound).mockReturnValue(sound);

  const navigation = {
    setParams: jest.fn(),
    isFocused: () => true,
    addListener: () => () => {},
  } as unknown as Props['navigation'];
  const { unmount } = drawScreen(
    <NavigationContext.Provider value={navigation as never}>
      <AudioFeedback navigation={navigation} route={{ key: 'k', name: 'AudioFeedback', params }} />
    </NavigationContext.Provider>,
    createStore(),
  );
  const sent = () => asked.filter(({ path }) => path.includes('sendFeedback')).map(({ body }) => body);
  return { asked, sent, leave, recording, start, permission, upload, sound, unmount };
};

const loadVideo = () => act(() => video()?.onLoad?.({ durationSeconds: 12 }));

it('uploads only once the recorder has written its file', async () => {
  const { recording, upload, sent, leave, asked } = open();
  loadVideo();
  await press('Record');
  let finishWriting = () => {};
  recording.stop.mockReturnValue(new Promise<void>((resolve) => (finishWriting = resolve)));
  await press('Send voice & text feedbacks');
  await press('OK');
  await waitFor(() => expect(recording.stop).toHaveBeenCalled());
  expect(asked).toEqual([]);
  await act(async () => finishWriting());
  await waitFor(() => expect(leave).toHaveBeenCalled());
  expect(upload.mock.calls).toMatchObject([[{ fileUrl: 'file:///feedback-a1.aac' }]]);
  expect(sent()).toEqual([{ feedback: '', audioIncluded: true }]);
});

it('stores each recording once, and calls none sent that the server refuses, though the feedback is finished', async () => {
  const { upload, leave } = open({ activity }, 504);
  loadVideo();
  const send = async () => {
    await press('Send voice & text feedbacks');
    await press('OK');
    await screen.findByText(/Could not upload the audio/);
  };
  await press('Record');
  await send();
  await send();
  expect(upload).toHaveBeenCalledTimes(1);

  await press('Discard');
  await act(async () => fireEvent.click(await screen.findByText('Discard')));
  await press('Record');
  upload.mockImplementation(() => Object.assign(Promise.resolve({ status: 403, text: '' }), { cancel: jest.fn() }));
  await send();
  expect(upload).toHaveBeenCalledTimes(2);
  expect(leave).not.toHaveBeenCalled();
});

it('sends nothing, and says so, when the recording could not be saved', async () => {
  const { recording, asked } = open();
  loadVideo();
  await press('Record');
  recording.stop.mockRejectedValue(new Error('Nothing was recorded.'));
  await press('Send voice & text feedbacks');
  await press('OK');
  await screen.findByText('An unexpected error occurred.');
  await press('OK');
  screen.getByText('Send text feedback only');
  expect(asked).toEqual([]);
});

it('sends the text alone, once, when the microphone is refused', async () => {
  const { permission, start, sent, leave } = open({ activityId: 'a1' });
  await screen.findByText('Send text feedback only');
  loadVideo();
  permission.mockResolvedValue('blocked');
  await press('Record');
  await screen.findByText('You cannot record the voice without the microphone permission.');
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Well ridden' } });
  await press('Send text feedback only');
  await screen.findByText(/The rider will see only the text feedback/);
  await press('OK');
  await waitFor(() => expect(leave).toHaveBeenCalled());
  expect(screen.getByRole('button', { name: 'Send text feedback only' }).getAttribute('aria-disabled')).toBe('true');
  expect(sent()).toEqual([{ feedback: 'Well ridden', audioIncluded: false }]);
  expect(start).not.toHaveBeenCalled();
});

it('tells of a failed send also when the video never loaded, and lets the trainer try again', async () => {
  const { sent } = open({ activity }, 500);
  act(() => video()?.onError?.());
  for (const tries of [1, 2]) {
    await press('Send text feedback only');
    await press('OK');
    await waitFor(() => expect(sent()).toHaveLength(tries));
    await screen.findByText(/Could not upload the audio/);
  }
});

it('counts the time without drawing the video again, and leaves an ended video at its end', async () => {
  const { recording } = open();
  loadVideo();
  await press('Record');
  expect(video()?.paused).toBe(false);
  const drawings = jest.mocked(Video).mock.calls.length;
  recording.seconds.mockReturnValue(13.4);
  await screen.findByText('00:00:13 / 00:00:12');
  expect(Video).toHaveBeenCalledTimes(drawings);
  act(() => video()?.onEnd?.());
  await press('Pause');
  await press('Record');
  expect(recording.resume).toHaveBeenCalled();
  expect(video()?.paused).toBe(true);
});

it('keeps the phone awake for who speaks on after the end of the video', async () => {
  open();
  loadVideo();
  expect(mockIsAwake).toBe(false);
  await press('Record');
  act(() => video()?.onEnd?.());
  expect(mockIsAwake).toBe(true);
  await press('Pause');
  expect(mockIsAwake).toBe(false);
});

it('lets the video stand when a call takes the microphone', async () => {
  const { start } = open();
  loadVideo();
  await press('Record');
  act(() => start.mock.lastCall?.[1]());
  screen.getByText(/Recording is paused/);
  expect(video()?.paused).toBe(true);
});

it('lets the video stand when a call silences the recording that is being played', async () => {
  const { sound } = open();
  loadVideo();
  for (const name of ['Record', 'Stop', 'Play']) await press(name);
  expect(video()?.paused).toBe(false);
  act(() => jest.mocked(openSound).mock.lastCall?.[1].onInterrupted());
  expect(video()?.paused).toBe(true);
  await press('Play');
  expect([sound.play.mock.calls.length, video()?.paused]).toEqual([2, false]);
});

it('discards a recording that is being played, and starts over', async () => {
  const { sound, start } = open();
  loadVideo();
  for (const name of ['Record', 'Stop', 'Play']) await press(name);
  expect([sound.play.mock.calls.length, video()?.paused]).toEqual([1, false]);
  await press('Discard');
  await act(async () => fireEvent.click(await screen.findByText('Discard')));
  await screen.findByText('Tap the button to start recording your voice');
  expect([sound.release.mock.calls.length, video()?.paused]).toEqual([1, true]);
  await press('Record');
  expect(start).toHaveBeenCalledTimes(2);
});

it('frees a microphone that opens after the screen has closed', async () => {
  const { start, recording, unmount } = open();
  loadVideo();
  let finishStarting = () => {};
  start.mockReturnValue(new Promise((resolve) => (finishStarting = () => resolve(recording))));
  await press('Record');
  unmount();
  finishStarting();
  await waitFor(() => expect(recording.stop).toHaveBeenCalledTimes(1));
});

it('says so when the activity cannot be loaded', async () => {
  open({ activityId: 'gone' });
  await screen.findByText('Server error');
});
