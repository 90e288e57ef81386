import { runSaga, stdChannel } from 'redux-saga';
import { TokenStore } from '@/core/api/tokens';
import {
  downloadFileWithProgress,
  type TransferProgress,
  uploadFileWithProgress,
  uploadFileWithProgressActionCreator,
  uploadToStorageLink,
} from '@/core/transfer';
import { type DownloadRequest, transfer, type UploadRequest } from '@/platform/transfer';

jest.mock('@/platform/transfer', () => ({ transfer: { upload: jest.fn(), download: jest.fn() } }));

const upload = jest.mocked(transfer.upload);
const download = jest.mocked(transfer.download);
const cancel = jest.fn();

const answerWith = (status: number, ...sent: number[]) =>
  upload.mockImplementation(({ onProgress }: UploadRequest) => {
    const answer = Promise.resolve().then(() => {
      for (const bytes of sent) onProgress({ sent: bytes, total: 100 });
      return { status, text: '' };
    });
    return Object.assign(answer, { cancel });
  });

const request = { httpMethod: 'PUT', uploadUrl: 'https://store.example/f', headers: {}, fileUrl: 'file:///f' } as const;

beforeEach(() => jest.clearAllMocks());

it('measures speed and time left from the moment of the call', async () => {
  jest.useFakeTimers();
  const reports: TransferProgress[] = [];
  let report: UploadRequest['onProgress'] = () => {};
  upload.mockImplementation(({ onProgress }) => {
    report = onProgress;
    return Object.assign(Promise.resolve({ status: 200, text: '' }), { cancel });
  });
  const uploading = uploadFileWithProgress({ ...request, onProgress: (progress) => reports.push(progress) });
  report({ sent: 512, total: 1024 });
  jest.advanceTimersByTime(1000);
  report({ sent: 0, total: 2048 });
  report({ sent: 2000, total: 8000 });
  await uploading;
  jest.useRealTimers();
  expect(reports).toEqual([
    { progress: 0.5, uploadSpeedKbps: 0, timeLeft: 0.5 },
    { progress: 0, uploadSpeedKbps: 0, timeLeft: 2 },
    { progress: 0.25, uploadSpeedKbps: 16, timeLeft: 3000 },
  ]);
});

it.each([
  ['https://store.example/a.b/video.mp4', 'mp4'],
  ['https://store.example/video.MOV?sig=a.b/../c', 'MOV'],
  ['https://store.example/a.b/video', ''],
  ['https://store.example/x.mp4%2F..', ''],
])('stores %s as a file of the kind "%s"', async (downloadUrl, extension) => {
  download.mockImplementation(({ url }: DownloadRequest) =>
    Object.assign(Promise.resolve({ path: () => url }), { cancel }),
  );
  await downloadFileWithProgress({ downloadUrl });
  expect(download.mock.calls[0]?.[0].extension).toBe(extension);
});

describe('the upload step of a workflow', () => {
  const step = { ...request, progressActionCreator: ({ progress }: TransferProgress) => ({ type: `${progress}` }) };

  const run = (story: string[]) =>
    runSaga(
      { channel: stdChannel(), dispatch: (action: { type: string }) => story.push(action.type) },
      function* workflow(): Generator<unknown, void, never> {
        try {
          const { status } = yield* uploadFileWithProgressActionCreator(step);
          story.push(`status ${status}`);
        } catch (error) {
          story.push(String(error));
        }
      },
    );

  it('puts every progress event before it gives its result', async () => {
    const story: string[] = [];
    answerWith(403, 0, 50, 50, 100);
    await run(story).toPromise();
    expect(story).toEqual(['0', '0.5', '0.5', '1', 'status 403']);
  });

  it('raises the failure of the transfer in the workflow', async () => {
    const story: string[] = [];
    upload.mockImplementation(() => Object.assign(Promise.reject(new Error('canceled')), { cancel }));
    await run(story).toPromise();
    expect(story).toEqual(['Error: canceled']);
  });

  it('ends the transfer with the workflow', () => {
    upload.mockImplementation(() => Object.assign(new Promise<never>(() => {}), { cancel }));
    run([]).cancel();
    expect(cancel).toHaveBeenCalledTimes(1);
  });
});

describe('an upload to a storage link', () => {
  const createUpload = () => ({
    fileUrl: 'file:///f',
    contentType: 'video/mp4',
    begin: jest.fn(async () => ({ uploadUrl: 'https://store.example/f', id: 7 })),
    notify: jest.fn(async () => {}),
    remove: jest.fn(async () => {}),
  });

  it('tells the server when the file has arrived', async () => {
    answerWith(200);
    const steps = createUpload();
    expect(await uploadToStorageLink(steps)).toEqual({ uploadUrl: 'https://store.example/f', id: 7 });
    expect(steps.notify).toHaveBeenCalledWith(expect.objectContaining({ id: 7 }));
    expect(steps.remove).not.toHaveBeenCalled();
  });

  it.each([204, 403])('takes the record away again after the answer %d', async (status) => {
    answerWith(status);
    const steps = createUpload();
    steps.remove.mockRejectedValue(new Error('offline'));
    await expect(uploadToStorageLink(steps)).rejects.toThrow('S3 returned not OK response.');
    expect(steps.notify).not.toHaveBeenCalled();
    expect(steps.remove).toHaveBeenCalledWith(expect.objectContaining({ id: 7 }));
  });

  it('says nothing to the server once somebody else is signed in', async () => {
    answerWith(200, 100);
    const steps = createUpload();
    const onProgress = () => TokenStore.setTokens({ accessToken: 'of the next', refreshToken: 'refresh of the next' });
    await expect(uploadToStorageLink({ ...steps, onProgress })).rejects.toThrow('E_SIGNED_OUT');
    expect(steps.notify).not.toHaveBeenCalled();
    expect(steps.remove).not.toHaveBeenCalled();
  });
});
