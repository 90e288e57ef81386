/*
 * Tests the background uploader from taking a video to clearing it away, with the disk, the
 * transfer and the server replaced by fakes. A test prepares the disk and the answers, starts the
 * app, takes videos and moves the fake clock, then checks the requests, the transfers and the
 * files left over. A second start loads all modules anew but keeps the disk, which is how a
 * restart is played. The mocks are shared by the tests and put back before each.
 */
import type { RiderMetrics } from '@/core/api';
import type { Asked } from '@/core/api/testServer';
import type { UploadRequest } from '@/platform/transfer';

const FOLDER = '/documents/background-uploads';
const PICKED = 'file:///cache/picked.mp4';
const CLIP = `file://${FOLDER}/clip.mp4`;

const mockDisk = new Map<string, string>();
/**
 * Paths that count as held by another window of the browser.
 */
const mockClaimedElsewhere = new Set<string>();
const mockHas = (uri: string) => mockDisk.has(uri.slice('file://'.length));
const mockStorage = jest.fn<Promise<{ status: number }>, [UploadRequest]>();
const mockAbort = jest.fn();
const mockIsReadable = jest.fn();

jest.mock('@/platform/stored-files', () => ({
  storedFiles: jest
    .requireActual('@/platform/stored-files/inMemory.testing')
    .createFilesInMemory(mockDisk, mockClaimedElsewhere),
}));
jest.mock('@/platform/files', () => ({
  files: {
    exists: async (uri: string) => mockHas(uri),
    isReadable: async () => mockIsReadable(),
    // Gives the same address back while the file exists, and null once it is gone.
    reopen: async (uri: string) => (mockHas(uri) ? uri : null),
    forget: async (uri: string) => mockDisk.delete(uri.slice('file://'.length)),
  },
}));
jest.mock('@/platform/transfer', () => ({
  transfer: {
    // Imitates a transfer that can be cancelled. The promise's body runs at once, so `cancel` is
    // already the rejecting function when it is attached to the answer. Even a transfer whose
    // storage never answers can thus be ended.
    upload: (request: UploadRequest) => {
      let cancel = mockAbort;
      const answer = new Promise((resolve, reject) => {
        // `mockAbort` is shared, so it breaks off the transfer that began last.
        cancel = mockAbort.mockImplementation(() => reject(new Error('canceled')));
        mockStorage(request).then(resolve, reject);
      });
      return Object.assign(answer, { cancel });
    },
  },
}));

type Answer = { status?: number; body?: unknown };
/**
 * Keyed by the last part of the request's path. A call without an entry succeeds with the default
 * body.
 */
let answers: Record<string, () => Answer | Promise<Answer>>;

/**
 * Stands for a call without an answer, and also fills `answer` variables until a request sets
 * them.
 */
const never = () => new Promise<never>(() => undefined);
const offline = () => Promise.reject(new Error('Network Error'));
/**
 * Even with 0 ms this lets pending promises go on, so steps that need no timer are done
 * afterwards.
 */
const pass = (millis = 0) => jest.advanceTimersByTimeAsync(millis);
/**
 * Answers after eight minutes, so the failure comes long after the transfer began.
 */
const answerLate = (status: number) =>
  new Promise<{ status: number }>((resolve) => setTimeout(resolve, 8 * 60_000, { status }));
/** Four times, which would end any other video. */
const refuseAfterBreak = async () => (mockStorage.mock.calls.length > 4 ? { status: 200 } : answerLate(403));
/**
 * `/trask-tools/analysis/rider/a1/source-video-upload` gives `source-video-upload`, and a creation
 * gives `rider`.
 */
const nameOf = ({ path }: Asked) => path.slice(path.lastIndexOf('/') + 1);
/**
 * Reads what a restart would find, not what the running queue holds in memory.
 */
const queueFiles = () => [...mockDisk].filter(([path]) => path.endsWith('.json')).map(([, text]) => JSON.parse(text));

/** As after a start of the app: nothing is left but what lies on the disk. */
const startApp = async (userId = 'anna') => {
  // Timers of the former start would otherwise go on working on the same disk.
  jest.clearAllTimers();
  // Has to come before the `require` calls below: they then load fresh modules that share one
  // state among themselves.
  jest.resetModules();
  const { serve }: typeof import('@/core/api/testServer') = require('@/core/api/testServer');
  const { TokenStore }: typeof import('@/core/api/tokens') = require('@/core/api/tokens');
  const { BackgroundUploader }: typeof import('./BackgroundUploader') = require('./BackgroundUploader');
  const { LiveVideoReferences }: typeof import('./LiveVideoReferences') = require('./LiveVideoReferences');
  const { AnalysesListDataSource }: typeof import('../AnalysesListDataSource') = require('../AnalysesListDataSource');
  const { UploadingQueue }: typeof import('./UploadingQueue') = require('./UploadingQueue');
  const { startUploads, stopUploads }: typeof import('../uploadSession') = require('../uploadSession');
  let created = 0;
  const asked = serve((request) => {
    // Numbers the creations, so the first analysis of a start is `a1` and the second `a2`.
    if (nameOf(request) === 'rider') created += 1;
    const body = { analysisId: `a${created}`, uploadUrl: 'https://storage/link', publicUrl: 'https://storage/video' };
    return answers[nameOf(request)]?.() ?? { body };
  });
  const signIn = (id: string) => {
    // The id doubles as the token, so a request's `Authorization` header tells in whose name it
    // was sent. The tokens are set before the uploads start, since these send requests at once.
    TokenStore.setTokens({ accessToken: id, refreshToken: id });
    startUploads(id);
    return pass();
  };
  await signIn(userId);
  const video = { contentType: 'video/mp4', pace: 'trot', trackingMode: 'rider' } as const;
  return {
    ...BackgroundUploader,
    references: LiveVideoReferences,
    lists: AnalysesListDataSource,
    asked,
    calls: () => asked.map(nameOf),
    signIn,
    // `signOut` gives the queue up, while `start` only pauses it. The tokens are gone in both
    // cases before the uploader hears of it.
    signOut: (reason: 'start' | 'signOut' = 'signOut') => {
      TokenStore.clearTokens();
      stopUploads(reason);
      return pass();
    },
    cancelHead: async () => BackgroundUploader.cancel((await UploadingQueue.getQueue())[0]?.metadataFile ?? ''),
    // The content `video` has five characters, hence the file size of 5 in the reports. The upload
    // is only begun here: a test moves the clock on if it needs more.
    pick: async (videoUri = PICKED) => {
      mockDisk.set(videoUri.slice('file://'.length), 'video');
      await BackgroundUploader.uploadSourceVideoForAnalysis({ ...video, videoUri, recordingDate: '2024-05-03' });
      await pass();
    },
    // Null stands for a ride that wasn't measured. Such a ride is sent as a source video for the
    // server to analyse.
    film: async (metrics: RiderMetrics | null = { headTilt: 1 } as RiderMetrics) => {
      mockDisk.set(`${FOLDER}/clip.mp4`, 'video');
      await BackgroundUploader.uploadLiveAnalysisVideo({ ...video, videoUri: CLIP, videoDurationMillis: 900, metrics });
      await pass();
    },
  };
};

/**
 * Writes a video and its queue entry as an earlier start would have left them. `item` is spread
 * last, so it can replace any field, such as the address of the file.
 */
const leaveOnDisk = (name: string, item: object, queuedDate = '2024-01-01T00:00:00.000Z') => {
  mockDisk.set(`${FOLDER}/${name}.mp4`, 'video');
  const fields = { fileUri: `file://${FOLDER}/${name}.mp4`, queuedDate, createdDate: queuedDate, attempts: 0 };
  mockDisk.set(`${FOLDER}/${name}.json`, JSON.stringify({ ...fields, ...item }));
};

const pickedItem = (analysisId: string) => ({ type: 'upload', payload: { analysisId, contentType: 'video/mp4' } });

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  mockDisk.clear();
  mockClaimedElsewhere.clear();
  mockAbort.mockReset();
  mockIsReadable.mockReturnValue(true);
  // The reset also drops one-time answers that a test didn't use up, which would otherwise reach
  // the next test.
  mockStorage.mockReset().mockResolvedValue({ status: 200 });
  answers = {};
});
afterEach(() => jest.useRealTimers());

// A filmed ride is heard of twice: once for the new analysis, and once by its id `a1` when its
// video has arrived.
test.each([
  ['pick', [undefined]],
  ['film', [undefined, { invalidateIds: ['a1'] }]],
] as const)('after a %s all lists are loaded anew, since none knows the analysis yet', async (take, changes) => {
  const app = await startApp();
  const hear = jest.fn();
  app.lists.addInvalidatedListener(hear);
  await app[take]();
  expect(hear.mock.calls.map(([change]) => change)).toEqual(changes);
});

test("a picked video is created, sent and reported, and the picker's copy gives its room back", async () => {
  const app = await startApp();
  await app.pick();
  expect(app.asked.map(({ path, body }) => [path.replace('/trask-tools/analysis', ''), body])).toEqual([
    [
      '/rider',
      { name: 'Trot', videoSource: 'upload', pace: 'trot', recordingDate: '2024-05-03', trackingMode: 'rider' },
    ],
    ['/rider/a1/source-video-upload', { contentType: 'video/mp4' }],
    ['/rider/a1/source-video-uploaded', undefined],
  ]);
  expect(mockStorage.mock.calls).toMatchObject([[{ httpMethod: 'PUT', fileUrl: PICKED }]]);
  // Neither the queue entry nor the picked file is left.
  expect(mockDisk.size).toBe(0);
});

test('an uploaded clip stays until five seconds after the last screen has let it go', async () => {
  const app = await startApp();
  await app.film();
  expect(app.asked.at(-1)?.body).toEqual({
    analysisVideo: { contentType: 'video/mp4', fileSize: '5', durationMillis: 900, publicUrl: 'https://storage/video' },
  });
  await pass(4999);
  // Taken one millisecond before the clip would go, this reference keeps it for the whole minute
  // that follows.
  expect(app.references.acquireReference('a1')?.fileUri).toBe(CLIP);
  await pass(60_000);
  // The five seconds begin again here, so the clip is still there after 4999 ms and gone one
  // later.
  app.references.releaseReference('a1');
  await pass(4999);
  expect(mockHas(CLIP)).toBe(true);
  await pass(1);
  expect(mockDisk.size).toBe(0);
  expect(app.references.acquireReference('a1')).toBeNull();
});

test.each([
  ['measured', { headTilt: 1 } as RiderMetrics, ['analysis-video-upload', 'analysis-video-uploaded-v2']],
  ['not measured', null, ['source-video-upload', 'source-video-uploaded']],
])(
  'a ride filmed without reception and %s outlasts a restart, and gets one analysis, of the day it was ridden',
  async (_name, metrics, sending) => {
    // The creation can't get through, so the ride stays a `liveCreate` entry and no try is
    // counted.
    answers.rider = offline;
    const first = await startApp();
    jest.setSystemTime(new Date('2024-05-03T12:00:00'));
    await first.film(metrics);
    expect(queueFiles()).toMatchObject([{ type: 'liveCreate', payload: { metrics }, attempts: 0 }]);

    answers = {};
    const second = await startApp();
    expect(second.calls()).toEqual(['rider', ...sending]);
    const [created] = second.asked;
    const ride = {
      videoSource: 'live',
      name: 'Trot',
      pace: 'trot',
      trackingMode: 'rider',
      recordingDate: '2024-05-03',
    };
    expect(created?.body).toEqual(metrics ? { ...ride, metrics } : ride);
    // An answer may have got lost before the restart: the server knows the write by its key.
    expect(new Set([...first.asked, created].map((request) => request?.headers['Idempotency-Key'])).size).toBe(1);
    await pass(5000);
    expect(mockDisk.size).toBe(0);
  },
);

// The first transfer never ends, yet the ride is created and its entry becomes a `liveVideoSync`
// with the id `a2`. Only its video has to wait.
test('a ride gets its analysis at once, though another video is on its way', async () => {
  mockStorage.mockImplementationOnce(never);
  const app = await startApp();
  await app.pick();
  await app.film();
  expect(app.calls()).toEqual(['rider', 'source-video-upload', 'rider']);
  expect(queueFiles()).toMatchObject([{ type: 'upload' }, { type: 'liveVideoSync', payload: { analysisId: 'a2' } }]);
});

test('without a connection it tries every 15 s and counts nothing; a new analysis ends the wait', async () => {
  answers['source-video-upload'] = offline;
  const app = await startApp();
  await app.pick();
  await pass(5 * 15_000);
  // One try at once and one after each of the five waits make six.
  expect(app.calls().filter((name) => name === 'source-video-upload')).toHaveLength(6);
  expect(queueFiles()).toMatchObject([{ attempts: 0 }]);

  answers = {};
  await app.pick('file:///cache/second.mp4');
  // No time passes on the clock after the second pick, so both videos are sent without another 15
  // s wait.
  expect(mockStorage.mock.calls.map(([{ fileUrl }]) => fileUrl)).toEqual([PICKED, 'file:///cache/second.mp4']);
});

// Each row is a failure that counts as a try. A 204 doesn't pass for success, and a refused report
// has the video sent again, so all rows end at four transfers.
test.each([
  ['the storage answers 204', () => mockStorage.mockResolvedValue({ status: 204 })],
  ['the storage finds it too large, after minutes', () => mockStorage.mockImplementation(() => answerLate(413))],
  ['the report is refused', () => Object.assign(answers, { 'source-video-uploaded': () => ({ status: 400 }) })],
  [
    "the file can't be read",
    () => {
      mockStorage.mockRejectedValue(new Error('EACCES'));
      // A failed transfer counts here because the file itself is unreadable. With a readable file
      // the same error would pass for a lost connection.
      mockIsReadable.mockReturnValue(false);
    },
  ],
])('an item is given up after four tries when %s', async (_name, disturb) => {
  disturb();
  await (await startApp()).pick();
  await pass(60 * 60_000);
  expect(mockStorage).toHaveBeenCalledTimes(4);
  expect(queueFiles()).toEqual([]);
});

// The number is how often the video itself is sent. Trouble with the link or the report costs one
// transfer, since a video that has arrived isn't sent again; a failed transfer needs a second. The
// links that run out fail four times, so the fifth transfer succeeds.
test.each([
  ['the server', () => Object.assign(answers, { 'analysis-video-upload': () => ({ status: 500 }) }), 1],
  ['a limit', () => Object.assign(answers, { 'analysis-video-upload': () => ({ status: 429 }) }), 1],
  ['the renewal', () => Object.assign(answers, { 'analysis-video-upload': () => ({ status: 401 }) }), 1],
  ['the connection', () => Object.assign(answers, { 'analysis-video-upload': offline }), 1],
  ['the report', () => Object.assign(answers, { 'analysis-video-uploaded-v2': () => ({ status: 502 }) }), 1],
  ["the report's way", () => Object.assign(answers, { 'analysis-video-uploaded-v2': offline }), 1],
  ['the storage', () => mockStorage.mockResolvedValueOnce({ status: 503 }), 2],
  ["the storage's patience", () => mockStorage.mockResolvedValueOnce({ status: 408 }), 2],
  ["the storage's connection", () => mockStorage.mockImplementationOnce(offline), 2],
  ['links that run out on the way', () => mockStorage.mockImplementation(refuseAfterBreak), 5],
])(
  'a recording outlasts an hour of trouble with %s, and is sent no more often than needed',
  async (_name, disturb, sent) => {
    disturb();
    const app = await startApp();
    await app.film();
    expect(queueFiles()).toMatchObject([{ attempts: 0 }]);
    await pass(3_600_000);
    answers = {};
    // Waits between tries grow to 15 minutes, so this is long enough for the next one to come.
    await pass(15 * 60_000);
    expect(app.calls().at(-1)).toBe('analysis-video-uploaded-v2');
    expect(mockStorage).toHaveBeenCalledTimes(sent);
    expect(queueFiles()).toEqual([]);
  },
);

test.each([
  ['fails', async () => ({ status: 500 })],
  ['hangs up', offline],
])(
  'a video over which the storage %s each time is sent more and more seldom, and waits for ever',
  async (_, answer) => {
    mockStorage.mockImplementation(answer);
    const app = await startApp();
    await app.film();
    // Counted from the end of the first failed try, which is why no 0 stands in the list below.
    const start = Date.now();
    const triedAt: number[] = [];
    mockStorage.mockImplementation(async () => {
      triedAt.push((Date.now() - start) / 60_000);
      return answer();
    });
    await pass(60 * 60_000);
    // The waits double from 15 s: 0.25, 0.5, 1, 2, 4 and 8 minutes lead to 15.75. From there they
    // stay at 15 minutes, so the next try, at 60.75, falls outside the hour.
    expect(triedAt).toEqual([0.25, 0.75, 1.75, 3.75, 7.75, 15.75, 30.75, 45.75]);
    expect(queueFiles()).toMatchObject([{ attempts: 0 }]);
  },
);

test('a video over which the server fails each time holds up no other', async () => {
  leaveOnDisk('unlucky', pickedItem('unlucky'));
  leaveOnDisk('next', pickedItem('next'), '2024-02-01T00:00:00.000Z');
  let begun = 0;
  // Only the first request for a link fails. It belongs to the older video, which then lets the
  // newer one go ahead and follows after 15 s.
  answers['source-video-upload'] = () => (begun++ === 0 ? { status: 500 } : { body: { uploadUrl: 'https://storage' } });
  await startApp();
  await pass(15_000);
  expect(mockStorage.mock.calls.map(([{ fileUrl }]) => fileUrl)).toEqual([
    `file://${FOLDER}/next.mp4`,
    `file://${FOLDER}/unlucky.mp4`,
  ]);
});

test.each([400, 429, 500])(
  'a filmed ride whose analysis is answered with %s waits, is tried more and more seldom, and holds up no other',
  async (status) => {
    // Taken before the start, so the first try stands in the list at 0.
    const start = Date.now();
    const triedAt: number[] = [];
    answers.rider = () => {
      triedAt.push((Date.now() - start) / 60_000);
      return { status };
    };
    const payload = { name: 'Walk', pace: 'walk', trackingMode: 'horse', metrics: {}, videoDurationMillis: 1 };
    leaveOnDisk('refused', { type: 'liveCreate', payload });
    const app = await startApp();
    await pass(60 * 60_000);
    expect(triedAt).toEqual([0, 0.25, 0.75, 1.75, 3.75, 7.75, 15.75, 30.75, 45.75]);

    answers = {};
    await app.film();
    // The new ride has gone through, and the refused one is still waiting for its turn.
    expect(queueFiles()).toMatchObject([{ type: 'liveCreate', payload }]);
    expect(app.calls().at(-1)).toBe('analysis-video-uploaded-v2');
    // The next try is due at 60.75 minutes, which this minute covers.
    await pass(60_000);
    expect(queueFiles()).toEqual([]);
  },
);

// The server answers only after the ride has been cancelled, so an analysis exists that nobody
// wants. It has to be deleted there too.
test('a filmed ride that is given up while its analysis is made leaves nothing behind', async () => {
  let answer: (late: Answer) => void = never;
  answers.rider = () => new Promise((resolve) => (answer = resolve));
  const app = await startApp();
  await app.film();
  await app.cancelHead();
  answer({ body: { analysisId: 'late' } });
  await pass();
  expect(app.asked.at(-1)).toMatchObject({ method: 'DELETE', path: '/trask-tools/analysis/rider/late' });
  expect(mockDisk.size).toBe(0);
});

test('a full phone is reported, and still sends the video', async () => {
  const app = await startApp();
  const write = mockDisk.set.bind(mockDisk);
  // Only queue entries fail to be written. The clip itself is on the disk.
  const full = jest.spyOn(mockDisk, 'set').mockImplementation((path, text) => {
    if (path.endsWith('.json')) throw new Error('No space left');
    return write(path, text);
  });
  await expect(app.film()).rejects.toThrow('No space left');
  full.mockRestore();
  // The same start sends the video from what it holds in memory, since its entry couldn't be
  // written.
  await pass();
  expect(app.calls().at(-1)).toBe('analysis-video-uploaded-v2');
});

test('a clip that the server no longer takes is deleted, and an item without its file asks nothing', async () => {
  // Its entry remains but its video doesn't, so it must vanish without a request.
  leaveOnDisk('gone', pickedItem('gone'));
  mockDisk.delete(`${FOLDER}/gone.mp4`);
  // This error ends the item at the first answer, where other refusals are tried again.
  answers['analysis-video-upload'] = () => ({ status: 400, body: { error: 'INVALID_ANALYSIS_STATE' } });
  const app = await startApp();
  await app.film();
  expect(app.calls()).toEqual(['rider', 'analysis-video-upload']);
  expect(mockDisk.size).toBe(0);
});

test('a sign-in that ends counts as no failed try, though the call under way is refused after it', async () => {
  let answer: (late: Answer) => void = never;
  answers['source-video-upload'] = () => new Promise((resolve) => (answer = resolve));
  const app = await startApp();
  await app.pick();
  // The 403 below arrives after the sign-in has ended, so it says nothing about the video.
  await app.signOut('start');
  answer({ status: 403 });
  await pass();
  expect(queueFiles()).toMatchObject([{ attempts: 0 }]);
});

test('cancelling breaks off a transfer that has stalled, and the next item follows', async () => {
  mockStorage.mockImplementationOnce(never);
  const app = await startApp();
  await app.pick();
  await app.film();
  // Videos are sent one at a time, so the filmed one is still waiting here.
  expect(mockStorage).toHaveBeenCalledTimes(1);
  await app.cancelHead();
  await pass();
  expect(app.calls()).not.toContain('source-video-uploaded');
  expect(app.calls().at(-1)).toBe('analysis-video-uploaded-v2');
  expect(queueFiles()).toEqual([]);
});

describe('a sign-out', () => {
  // The last column is the message with which taking the video fails. A pick waits for its
  // analysis and fails if the sign-out comes first, while a filmed ride is queued before its
  // creation and so resolves.
  test.each([
    ['pick', 'rider', 'E_SIGNED_OUT'],
    ['pick', 'source-video-upload', undefined],
    ['pick', 'source-video-uploaded', undefined],
    ['film', 'rider', undefined],
  ] as const)(
    'leaves nothing for the next person, though after a %s the call "%s" is answered after it',
    async (take, call, outcome) => {
      let answer: (late: Answer) => void = never;
      answers[call] = () => new Promise((resolve) => (answer = resolve));
      const app = await startApp();
      const taking = app[take]().catch((error: Error) => error.message);
      await pass();
      await app.signOut();
      await app.signIn('lisa');
      // A late creation succeeds, to show that even its result isn't kept. The other calls fail,
      // to show that they aren't tried again for the next person.
      answer(call === 'rider' ? { body: { analysisId: 'late' } } : { status: 500 });
      await pass(60_000);
      expect(await taking).toBe(outcome);
      expect(queueFiles()).toEqual([]);
      // No request may carry any token but that of the person who took the video.
      expect(app.asked.filter(({ headers }) => headers.Authorization !== 'Bearer anna')).toEqual([]);
    },
  );

  // The entry outlasts the pause in both rows. The same person's next start sends it, while
  // another person's start deletes it without a request.
  test.each([
    ['anna', ['analysis-video-upload', 'analysis-video-uploaded-v2']],
    ['lisa', []],
  ])('at the start keeps the queue for its owner alone: %s signs in next', async (next, calls) => {
    mockStorage.mockImplementationOnce(never);
    const first = await startApp();
    await first.film();
    await first.signOut('start');
    await pass(60_000);
    expect(queueFiles()).toMatchObject([{ attempts: 0 }]);

    const second = await startApp(next);
    await pass(5000);
    expect(second.calls()).toEqual(calls);
    expect(mockDisk.size).toBe(0);
  });
});

describe('a start', () => {
  // `new` is written first but queued a month later, so the order must come from the dates. The
  // address of `old` points to a folder that is gone, and its clip is found by name in the present
  // one. The damaged entry and the one of an unknown type are cleared away.
  test('goes on oldest first, past a damaged file, and finds clips in a folder that an update has moved', async () => {
    leaveOnDisk('new', pickedItem('new'), '2024-02-01T00:00:00.000Z');
    mockDisk.set(`${FOLDER}/damaged.json`, '{"type":"upl');
    leaveOnDisk('old', { ...pickedItem('old'), fileUri: 'file:///former/Documents/background-uploads/old.mp4' });
    leaveOnDisk('unknown', { type: 'hologram', payload: {} });
    await startApp();
    expect(mockStorage.mock.calls.map(([{ fileUrl }]) => fileUrl)).toEqual([
      `file://${FOLDER}/old.mp4`,
      `file://${FOLDER}/new.mp4`,
    ]);
    expect(mockDisk.size).toBe(0);
  });

  test("keeps a clip whose item can't be read just now for the next start", async () => {
    leaveOnDisk('ride', pickedItem('ride'));
    // Only the first read fails, so the second start finds the entry readable. Had the first start
    // taken the clip for a stray one, nothing would be left to send.
    jest.spyOn(mockDisk, 'get').mockImplementationOnce(() => {
      throw new Error('The phone is locked');
    });
    expect((await startApp()).calls()).toEqual([]);
    expect((await startApp()).calls()).toEqual(['source-video-upload', 'source-video-uploaded']);
  });

  test('leaves the videos alone that another window of the browser films or sends', async () => {
    leaveOnDisk('sent', pickedItem('sent'));
    mockDisk.set(`${FOLDER}/filmed.mp4`, 'video');
    // `filmed.mp4` has no queue entry, so without its claim it would count as a stray clip.
    for (const name of ['sent.json', 'sent.mp4', 'filmed.mp4']) mockClaimedElsewhere.add(`${FOLDER}/${name}`);
    expect((await startApp()).calls()).toEqual([]);
    expect(mockDisk.size).toBe(3);

    // Once its entry is free, the other video may be taken on, but the claim on the filmed clip
    // still holds.
    mockClaimedElsewhere.delete(`${FOLDER}/sent.json`);
    await startApp();
    expect([...mockDisk.keys()]).toContain(`${FOLDER}/filmed.mp4`);
  });

  test('finishes what older versions left', async () => {
    const payload = { name: 'Walk', pace: 'walk', trackingMode: 'horse', metrics: {}, videoDurationMillis: 1 };
    leaveOnDisk('first', { type: 'liveCreate', payload });
    leaveOnDisk('second', { type: 'live', payload: { analysisId: 'old', contentType: 'video/mp4', metrics: {} } });
    const { asked } = await startApp();
    // Entries of type `live` end with `mark-ready`, while `liveCreate` still has its analysis made
    // first, here `a1`.
    expect(asked.filter(({ path }) => /horse|mark-ready/.test(path)).map(({ path }) => path)).toEqual([
      '/trask-tools/analysis/rider/old/mark-ready',
      '/trask-tools/analysis/horse/a1/analysis-video-uploaded-v2',
    ]);
    await pass(5000);
    expect(mockDisk.size).toBe(0);
  });
});

test('a clip that is being recorded is spared when stray ones are cleared away', async () => {
  const app = await startApp();
  const path = `${await app.generateFilePathForUploadingWithoutExtension()}.mp4`;
  // The clip has no queue entry yet, so this reference alone tells it from a stray one. When it is
  // let go, the clearing that comes with the next pick deletes the clip.
  app.createFakeReferenceToProtectFileFromDeletion(`file://${path}`);
  mockDisk.set(path, 'video').set(`${FOLDER}/stray.mp4`, 'video');
  await app.pick();
  expect([...mockDisk.keys()]).toEqual([path]);
  app.deleteFakeReference(`file://${path}`);
  await app.pick();
  expect(mockDisk.size).toBe(0);
});
