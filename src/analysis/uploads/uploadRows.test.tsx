/*
 * Tests what the user sees of queued, running, refused and finished uploads, from the time texts
 * up to whole rows. The components are driven through the module-level state they observe: a test
 * sets the queue, the current upload or the network status, or emits a completed upload, and then
 * reads titles, buttons and progress bars. Server progress comes in through a mocked document
 * watcher. As that state outlives a single test, it is reset before each one.
 */
import { act, fireEvent, render, renderHook, screen, within } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import type { AnalysisVideo } from '@/core/api';
import { serve } from '@/core/api/testServer';
import { type DocumentData, documentDb } from '@/platform/document-db';
import { createStore } from '@/state/store';
import { AnalysesLoadingIndicators } from './AnalysesLoadingIndicators';
import { BackgroundUploader } from './BackgroundUploader';
import { LiveVideoReferences } from './LiveVideoReferences';
import { timeLeftText } from './progressTexts';
import type { ItemOfType, UploadQueueEntry } from './queueItem';
import { currentUpload, uploadCompletedEmitter } from './queueRunner';
import { SyncingVideoIndicator } from './SyncingVideoIndicator';
import { UploadingNetworkStatus } from './UploadingNetworkStatus';
import { UploadingQueue } from './UploadingQueue';
import { UploadingQueueView } from './UploadingQueueView';
import {
  type AnalysisVideoSource,
  useAnalysisVideoSourceWithLocalFallback,
} from './useAnalysisVideoSourceWithLocalFallback';

const itemOf = (analysisId: string): ItemOfType<'liveVideoSync'> => ({
  type: 'liveVideoSync',
  fileUri: `file:///${analysisId}.mp4`,
  payload: { analysisId, contentType: 'video/mp4', trackingMode: 'rider', videoDurationMillis: 900 },
  queuedDate: '',
  createdDate: '',
  attempts: 0,
});

/**
 * The type given here overrides the one from itemOf, while the payload stays the same. The
 * metadata file name follows the id too, which is how a cancel call is matched to its row.
 */
const entryOf = (analysisId: string, type: 'upload' | 'liveVideoSync' = 'upload'): UploadQueueEntry => ({
  metadataFile: `${analysisId}.json`,
  metadata: { ...itemOf(analysisId), type },
});

/**
 * Setting the observable makes mounted components render, hence the act. The 42,000 ms left appear
 * as 0:42.
 */
const transferring = (entry: UploadQueueEntry, progress: number) =>
  act(() =>
    currentUpload.set({ ...entry, cancel: jest.fn(), progress: { progress, timeLeft: 42_000, uploadSpeedKbps: 1 } }),
  );

const cancelButtons = () => screen.queryAllByRole('button', { name: 'Cancel' });
const titles = () => screen.queryAllByRole('progressbar').map((bar) => bar.getAttribute('aria-label'));

type Shown = { id: string; video: AnalysisVideo | null };

/**
 * Holds the callback of the latest watchDoc call, so something that watches a document must be
 * rendered before a test uses it.
 */
let writeStatus: (document: DocumentData) => void;

beforeEach(() => {
  // Lets the tests step over waits of many seconds, such as the one before a local clip is let go.
  jest.useFakeTimers();
  UploadingQueueView.cleanup();
  UploadingNetworkStatus.setNetworkIsBack();
  currentUpload.set(null);
  jest.spyOn(documentDb, 'watchDoc').mockImplementation((_path, onResult) => {
    writeStatus = (document) => act(() => onResult(document));
    return jest.fn();
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// The first row passes NaN, which must not get as far as the formatter. Rounding to whole seconds
// comes before the split into hours and minutes: 44,500 ms become 45 seconds, and 3,599,600 ms
// become 3,600 seconds, thus 1:00:00 and not 59:60.
test.each([
  [0, Number.NaN, 'Estimating time left...'],
  [0.9, 999, 'Just a moment'],
  [0.5, 44_500, 'Time left: 0:45'],
  [0.5, 725_000, 'Time left: 12:05'],
  [0.5, 3_599_600, 'Time left: 1:00:00'],
  [0.5, 36_125_000, 'Time left: 10:02:05'],
])('at %s with %s ms to go: %s', (progress, millis, text) => {
  expect(timeLeftText(progress, millis)).toBe(text);
});

test('each picked video has a row, the one on its way with its progress; without a network all are paused', () => {
  const cancel = jest.spyOn(BackgroundUploader, 'cancel').mockResolvedValue();
  UploadingQueueView.queue.set([entryOf('a'), entryOf('clip', 'liveVideoSync'), entryOf('b'), null]);
  render(<AnalysesLoadingIndicators analyzedAnalysesIds={[]} />);
  transferring(entryOf('a'), 0.456);
  // Four places in the queue give three rows: the liveVideoSync clip gets none, while the null
  // place does. Progress 0.456 is rounded to 46%, and the videos that are still waiting stand at
  // 0%.
  expect(titles()).toEqual(['Uploading video, 46%', 'Uploading video, 0%', 'Uploading video, 0%']);
  expect(screen.getAllByText('Time left: 0:42')).toHaveLength(1);
  // The null place has no cancel callback, so while the network is there its row has no button.
  expect(cancelButtons()).toHaveLength(2);

  act(UploadingNetworkStatus.setNetworkIsGone);
  expect(screen.getAllByText('Uploading is paused')).toHaveLength(3);
  // Leaves out the first row, that of 'a'. Whatever the paused row of the null place offers,
  // clicking it must not add a call, so b.json remains the sole one.
  for (const button of cancelButtons().slice(1)) fireEvent.click(button);
  expect(cancel.mock.calls).toEqual([['b.json']]);
});

/**
 * What has become of the ride once the server has made its analysis: the item now carries the id
 * 'late', which the row drawn earlier doesn't know.
 */
const lateClip = { ...itemOf('late'), fileUri: 'file:///documents/background-uploads/clip.mp4' };

test.each([
  ['has', () => uploadCompletedEmitter.emitEvent({ ...lateClip, type: 'upload' })],
  [
    'has not',
    () => jest.spyOn(UploadingQueue, 'getHead').mockResolvedValue({ metadataFile: 'ride.json', metadata: lateClip }),
  ],
])(
  'a refused ride is paused, and deleted only after a question, though it %s reached the server by then',
  async (_, goOn) => {
    const asked = serve(() => ({}));
    const cancel = jest.spyOn(BackgroundUploader, 'cancel').mockResolvedValue();
    const payload = {
      name: 'Trot',
      pace: 'trot',
      trackingMode: 'rider',
      metrics: null,
      videoDurationMillis: 900,
    } as const;
    // One attempt makes a liveCreate item count as refused; with 0 its row would still be waiting
    // for a first answer.
    const metadata = { ...lateClip, type: 'liveCreate', payload, attempts: 1 } as const;
    UploadingQueueView.queue.set([{ metadataFile: 'ride.json', metadata }]);
    drawScreen(<AnalysesLoadingIndicators analyzedAnalysesIds={[]} />, createStore());
    const askAndAnswer = async (answer: string) => {
      fireEvent.click(screen.getByRole('button', { name: 'Cancel' }));
      const dialog = within(screen.getByRole('dialog', { name: 'Do you really want to delete the recording?' }));
      // The queue moves on while the question is open, so the answer has to act on the ride's
      // present state and not on the one that was drawn.
      act(() => void goOn());
      // The async act lets the promises started by the answer settle before anything is asserted.
      await act(async () => fireEvent.click(dialog.getByText(answer)));
    };
    expect(screen.getAllByText('Uploading is paused')).toHaveLength(1);
    await askAndAnswer('Cancel');
    expect([asked, cancel.mock.calls]).toEqual([[], []]);
    await askAndAnswer('DELETE');
    // The refused item has no analysis id, so 'late' can only have come from the completed upload
    // or from the head of the queue.
    expect(asked.map(({ method, path }) => [method, path])).toEqual([['DELETE', '/trask-tools/analysis/rider/late']]);
    // A completed upload normally puts up such a row at once, as the next test shows; a deleted
    // ride must not leave one behind.
    expect(screen.queryByText('Initialising AI...')).toBeNull();
  },
);

test('an uploaded video is shown as being analysed at once, and only once', () => {
  const { rerender } = render(<AnalysesLoadingIndicators analyzedAnalysesIds={[]} />);
  act(() => uploadCompletedEmitter.emitEvent(entryOf('a').metadata));
  expect(screen.getAllByText('Initialising AI...')).toHaveLength(1);

  rerender(<AnalysesLoadingIndicators analyzedAnalysesIds={['a']} />);
  // A quarter done in 60 seconds makes 240 in all, which leaves 180, shown as 3:00.
  const start = new Date(Date.now() - 60_000);
  // The start may arrive as a Date, as milliseconds or as an ISO string, and all three must give
  // the same time left.
  for (const startTimestamp of [start, start.getTime(), start.toISOString()]) {
    writeStatus({ analysisStep: { progress: 0.25, startTimestamp } });
    expect(titles()).toEqual(['Analysing video, 25%']);
    expect(screen.getAllByText('Time left: 3:00')).toHaveLength(1);
  }

  // Once the list has taken the analysis over and dropped it again, the row made at upload time
  // must not come back.
  rerender(<AnalysesLoadingIndicators analyzedAnalysesIds={[]} />);
  expect(titles()).toEqual([]);
});

test('the row of a video that is finished before the list has heard of it does not stay', () => {
  render(<AnalysesLoadingIndicators analyzedAnalysesIds={[]} />);
  act(() => uploadCompletedEmitter.emitEvent(entryOf('a').metadata));
  writeStatus({ analysisStep: { progress: 1, startTimestamp: new Date() } });
  expect(titles()).toEqual([]);
});

test('the syncing pill tells the progress of its own clip only', () => {
  render(<SyncingVideoIndicator analysisId="clip" />);
  const told = () => screen.getByRole('progressbar', { name: 'Syncing' }).getAttribute('aria-valuenow');
  transferring(entryOf('other'), 0.9);
  // With another video on its way the bar has no value at all, rather than 0 or the other's 90.
  expect(told()).toBeNull();
  transferring(entryOf('clip', 'liveVideoSync'), 0.4);
  expect(told()).toBe('40');
});

test('a screen plays and holds the local clip until the uploaded video is there, and never that of another analysis', () => {
  const onUnneeded = jest.fn();
  const { result, rerender } = renderHook<AnalysisVideoSource | null, Shown>(
    ({ id, video }) => useAnalysisVideoSourceWithLocalFallback(id, video),
    { initialProps: { id: 'clip', video: null } },
  );
  // The queue is read only now.
  LiveVideoReferences.registerItem('clip', itemOf('clip'), onUnneeded);
  // Set after the first render, so the hook must follow the queue and not just read it on
  // mounting.
  act(() => UploadingQueueView.queue.set([entryOf('clip', 'liveVideoSync')]));
  expect(result.current).toEqual({ source: { uri: 'file:///clip.mp4' }, durationMillis: 900 });
  rerender({ id: 'other', video: null });
  expect(result.current).toBeNull();
  rerender({ id: 'clip', video: null });
  // A minute passes without the clip being given up, although the screen has shown another
  // analysis in between: coming back must take hold of it again.
  jest.advanceTimersByTime(60_000);
  expect(onUnneeded).not.toHaveBeenCalled();

  rerender({ id: 'clip', video: { publicUrl: 'https://storage/video', durationMillis: 950 } });
  expect(result.current?.source.uri).toBe('https://storage/video');
  // The clip is let go within five seconds of the switch to the uploaded video, and just once.
  jest.advanceTimersByTime(5000);
  expect(onUnneeded).toHaveBeenCalledTimes(1);
});
