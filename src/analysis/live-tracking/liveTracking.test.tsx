import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { drawScreen } from '@/components/testWindow';
import type { TrackingMode } from '@/core/api';
import type { ScreenProps } from '@/navigator/routeParams';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { sendSignal } from '@/platform/browser/signals';
import { storedFiles } from '@/platform/stored-files';
import { MarnfeldModule } from '@/platform/tracker';
import { emit, trackingError } from '@/platform/tracker/events';
import { createStore } from '@/state/store';
import { AnalysisCreator } from '../AnalysisCreator';
import { BackgroundUploader } from '../uploads/BackgroundUploader';
import { UploadConstants } from '../uploads/UploadConstants';
import LiveTracking from './LiveTracking';

const mockNavigation = { isFocused: jest.fn(), goBack: jest.fn(), dispatch: jest.fn(), getState: () => undefined };
/** What the navigator does when the phone's back button is pressed. */
let mockPressBack = () => {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useRoute: () => ({ key: 'live' }),
  useIsFocused: () => true,
  usePreventRemove: (_: boolean, onRemove: (event: object) => void) => {
    mockPressBack = () => onRemove({ data: { action: 'back' } });
  },
}));
jest.mock('@/platform/uuid', () => ({ newUuid: jest.requireActual('node:crypto').randomUUID }));
jest.mock('@/platform/tracker', () => ({
  ...jest.requireActual('@/platform/tracker/events'),
  MarnfeldLive: () => null,
  MarnfeldModule: {
    startLiveTracking: jest.fn(),
    stopLiveTracking: jest.fn(),
    startLiveTrackingRecording: jest.fn(),
    stopLiveTrackingRecording: jest.fn(),
  },
}));

const tracker = jest.mocked(MarnfeldModule);
const saveLive = jest.spyOn(BackgroundUploader, 'uploadLiveAnalysisVideo');
const unprotect = jest.spyOn(BackgroundUploader, 'deleteFakeReference');
const openList = jest.spyOn(NavigationShortcuts.marnfeld, 'myAnalytics');
const startAnalysis = jest.spyOn(AnalysisCreator, 'startAnalysis');

const metrics = { headPitchR: 4 } as never;
const YES = 'Yes, analyse this';

const pass = (millis = 0) => act(() => jest.advanceTimersByTimeAsync(millis));
const happen = async (event: () => unknown) => {
  act(() => void event());
  await pass();
};
const press = (name: string) => happen(() => fireEvent.click(screen.getByText(name)));
const shows = (text: string) => screen.queryByText(text) !== null;
const detect = (isDetected: boolean) => happen(() => emit({ name: 'detectionStatusChange', payload: { isDetected } }));
const setAppState = (state: 'active' | 'background') => happen(() => sendSignal('appState', state));
const clips = () => storedFiles.list(UploadConstants.WORKING_DIRECTORY);

/** Holds the next call back until the function that it gives is called. */
const holdBack = <Result,>(call: { mockReturnValueOnce(answer: Promise<Result>): unknown }, result: Result) => {
  let answer = () => {};
  call.mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve(result))));
  return () => happen(answer);
};

let leaveScreen = () => {};

/** The app's dialogs outlast it. */
const LeavableScreen = (props: ScreenProps<'LiveTracking'>) => {
  const [isOpen, setOpen] = useState(true);
  leaveScreen = () => setOpen(false);
  return isOpen && <LiveTracking {...props} />;
};

const open = async (trackingMode: TrackingMode = 'rider') => {
  const props = { route: { params: { trackingMode, pace: 'trot' } } } as ScreenProps<'LiveTracking'>;
  drawScreen(<LeavableScreen {...props} />, createStore());
  await pass();
  return () => happen(leaveScreen);
};

const record = async (trackingMode?: TrackingMode) => {
  const leave = await open(trackingMode);
  await detect(true);
  await press('Start');
  return leave;
};

beforeEach(async () => {
  jest.useFakeTimers();
  await pass();
  jest.clearAllMocks();
  sendSignal('appState', 'active');
  for (const name of (await clips()) ?? []) await storedFiles.remove(`${UploadConstants.WORKING_DIRECTORY}/${name}`);
  mockNavigation.isFocused.mockReturnValue(true);
  tracker.startLiveTrackingRecording.mockImplementation(({ outputVideoUri }) =>
    storedFiles.writeText(outputVideoUri.replace('file://', ''), 'ride'),
  );
  tracker.stopLiveTrackingRecording.mockResolvedValue({ durationMillis: 5000, metrics });
  saveLive.mockResolvedValue();
  openList.mockReturnValue();
  startAnalysis.mockResolvedValue(undefined);
});

// First, since any clip silences the advice for the rest of the run.
it('advises an upload once, at the fifth low frame rate in a row', async () => {
  const report = (...rates: number[]) =>
    happen(() => rates.map((fps) => emit({ name: 'liveFpsChange', payload: { fps } })));
  const leave = await open();
  await report(14, 14, 14, 14, 15, 14, 14, 14, 14);
  expect(shows('Enhance tracking quality')).toBe(false);
  await report(14, 14);
  await press('OK');
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(startAnalysis.mock.calls).toEqual([[{ videoSource: 'upload', trackingMode: 'rider' }]]);

  await leave();
  await open();
  await report(1, 1, 1, 1, 1);
  expect(shows('Enhance tracking quality')).toBe(false);
});

it('offers the start only while the target is seen, and tells of each change for 3 s', async () => {
  await open('horse');
  await pass(10_000);
  expect([shows('Direct Camera towards the horse'), shows('Start')]).toEqual([true, false]);
  await detect(false);
  await pass(2000);
  await detect(true);
  await pass(2999);
  expect([shows('Horse Detected!'), shows('Start')]).toEqual([true, true]);
  await pass(1);
  expect(shows('Horse Detected!')).toBe(false);

  await press('Start');
  await detect(false);
  expect([shows('Direct Camera towards the horse'), shows('Stop Recording')]).toEqual([false, true]);
  await press('Stop Recording');
  await pass(3000);
  await press('No, delete this & start over');
  expect([shows('Direct Camera towards the horse'), shows('Start')]).toEqual([true, false]);
});

it('stops at the limit, whatever is pressed meanwhile, and saves once', async () => {
  await record();
  const answerStop = holdBack(tracker.stopLiveTrackingRecording, { durationMillis: 120_000, metrics });
  await pass(67_000);
  expect(screen.getByRole('timer').textContent).toBe('01:07 / 02:00');
  await pass(63_000);
  expect(screen.getByRole('timer').textContent).toBe('02:00 / 02:00');
  await press('Stop Recording');
  await answerStop();
  expect(shows('Error during recording')).toBe(false);

  const answerSave = holdBack(saveLive, undefined);
  await press(YES);
  await press('No, delete this & start over');
  await press(YES);
  await answerSave();
  const videoUri = `file://${UploadConstants.WORKING_DIRECTORY}/${await clips()}`;
  const clip = { videoUri, contentType: 'video/mp4', pace: 'trot', trackingMode: 'rider' };
  expect(saveLive.mock.calls).toEqual([[{ ...clip, metrics, videoDurationMillis: 120_000 }]]);
  expect(unprotect.mock.calls).toEqual([[videoUri]]);
  expect([mockNavigation.goBack.mock.calls.length, openList.mock.calls.length]).toEqual([1, 1]);
});

it('keeps the clip for another try when the phone is full', async () => {
  saveLive.mockRejectedValueOnce(new Error('No space left'));
  await record();
  await press('Stop Recording');
  await press(YES);
  expect(shows('An unexpected error occurred.')).toBe(true);
  await press('OK');
  expect(unprotect).not.toHaveBeenCalled();

  mockNavigation.isFocused.mockReturnValue(false);
  await press(YES);
  expect(saveLive).toHaveBeenCalledTimes(2);
  for (const call of [mockNavigation.goBack, openList]) expect(call).not.toHaveBeenCalled();
});

it('deletes the clip at a press that says so, but not at a stray second tap on Stop', async () => {
  await record();
  await press('Stop Recording');
  await press('No, delete this & start over');
  expect(await clips()).toHaveLength(1);
  await pass(400);
  await press('No, delete this & start over');
  expect([await clips(), unprotect.mock.calls.length, shows('Happy?')]).toEqual([[], 1, false]);
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
});

it.each([
  ['closing the sheet', () => happen(() => fireEvent.click(screen.getAllByLabelText('Close').at(-1) ?? document)), 0],
  ['leaving for today', () => press('Exit, Analyse another time'), 1],
])('asks at %s before it deletes the clip', async (_name, choose, backs) => {
  await record();
  await press('Stop Recording');
  await pass(400);
  await choose();
  await press('Cancel');
  expect([(await clips())?.length, shows('Happy?')]).toEqual([1, true]);
  await choose();
  await press('DELETE');
  expect([await clips(), unprotect.mock.calls.length, shows('Happy?')]).toEqual([[], 1, false]);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(backs);
});

it('asks before going back ends a ride that is being filmed, or deletes one that is not saved', async () => {
  await record();
  await happen(mockPressBack);
  await press('Cancel');
  expect([mockNavigation.dispatch.mock.calls.length, shows('Stop Recording')]).toEqual([0, true]);
  await happen(mockPressBack);
  await press('DELETE');
  expect(mockNavigation.dispatch).toHaveBeenCalledTimes(1);

  await happen(mockPressBack);
  await pass(120_000);
  await press('DELETE');
  expect([mockNavigation.dispatch.mock.calls.length, shows('Happy?')]).toEqual([1, true]);
  await happen(mockPressBack);
  expect(mockNavigation.dispatch).toHaveBeenCalledTimes(1);
  await press('DELETE');
  expect(mockNavigation.dispatch).toHaveBeenCalledTimes(2);
});

it('ends and deletes the clip of somebody who leaves, even while it is starting', async () => {
  const leave = await record();
  await leave();
  expect([await clips(), unprotect.mock.calls.length]).toEqual([[], 1]);

  const answerStart = holdBack(tracker.startLiveTrackingRecording, undefined);
  await (await record())();
  await answerStart();
  for (const call of [unprotect, tracker.stopLiveTrackingRecording, tracker.stopLiveTracking]) {
    expect(call).toHaveBeenCalledTimes(2);
  }
});

it('records again after a clip failed to start', async () => {
  tracker.startLiveTrackingRecording.mockRejectedValueOnce(new Error('No encoder'));
  await record();
  expect(shows('Error during recording')).toBe(true);
  await press('OK');
  await press('Start');
  expect([shows('Stop Recording'), unprotect.mock.calls.length]).toEqual([true, 1]);
  expect(tracker.startLiveTrackingRecording).toHaveBeenCalledTimes(2);
});

it('turns the camera off in the background, also when its start was still under way', async () => {
  const answerStart = holdBack(tracker.startLiveTracking, undefined);
  await open();
  await setAppState('background');
  await answerStart();
  expect(tracker.stopLiveTracking).toHaveBeenCalledTimes(1);
  expect(shows('How to film?')).toBe(false);
  await setAppState('active');
  expect(shows('How to film?')).toBe(true);
});

it('goes on with a clip in the background, and shows it at the return', async () => {
  await record();
  await setAppState('background');
  expect(tracker.stopLiveTracking).not.toHaveBeenCalled();
  await pass(120_000);
  expect([tracker.stopLiveTracking.mock.calls.length, shows('Happy?')]).toEqual([1, false]);
  await setAppState('active');
  expect([shows('Happy?'), shows('Start')]).toEqual([true, false]);
});

it('closes after a failed start', async () => {
  tracker.startLiveTracking.mockRejectedValueOnce(new Error('No camera'));
  await open();
  expect(shows('Error when starting tracking')).toBe(true);
  await press('OK');
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

it('offers the ride filmed until a tracking error before it closes', async () => {
  await record();
  await happen(() => ['one', 'another'].map((cause) => emit(trackingError(cause))));
  expect(shows('Error during tracking')).toBe(true);
  await press('OK');
  await pass(1000);
  expect([shows('Error during tracking'), mockNavigation.goBack.mock.calls.length]).toEqual([false, 0]);
  await press('No, delete this & start over');
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});
