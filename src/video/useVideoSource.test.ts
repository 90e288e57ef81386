import { act, renderHook } from '@testing-library/react';
import { files } from '@/platform/files';
import { useVideoSource, VIDEO_PROCESSING } from './useVideoSource';

const mockErrors: unknown[] = [];
jest.mock('@/core/log', () => ({
  ...jest.requireActual('@/core/log'),
  createLogger: () => ({ error: (...line: unknown[]) => mockErrors.push(line) }),
}));

const ADDRESS = 'https://store.example/ride.mp4?key=secret';

const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const open = async (url: string) => {
  const goBack = jest.fn();
  const { result } = renderHook(() => useVideoSource(url, { goBack }));
  await pass();
  return { result, goBack };
};

beforeEach(() => {
  jest.useFakeTimers();
  mockErrors.length = 0;
  global.fetch = jest.fn();
});
afterEach(() => jest.useRealTimers());

it('gives up on a silent server, plays after another try, and never logs the query', async () => {
  jest
    .mocked(fetch)
    .mockImplementationOnce(
      (_url, init) =>
        new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', () => reject(new Error('Aborted')))),
    );
  const { result } = await open(ADDRESS);
  await pass(29_999);
  expect(result.current.error).toBeUndefined();
  await pass(1);
  expect(result.current.error).toBe(VIDEO_PROCESSING);

  jest.mocked(fetch).mockResolvedValue({ ok: true, status: 204 } as Response);
  act(() => result.current.tryAgain());
  await pass();
  expect(result.current.uri).toBe(ADDRESS);

  act(() => result.current.handlePlaybackError());
  expect([result.current.uri, result.current.error]).toEqual([undefined, 'Feed.VIDEO_ERROR.PLAYBACK_ERROR']);
  const data = { videoUri: 'https://store.example/ride.mp4' };
  expect(mockErrors).toMatchObject([
    ['Verifying video failed', data],
    ['Playback error', data],
  ]);
});

it.each([
  [true, undefined],
  [false, VIDEO_PROCESSING],
])('asks no server for a file of the phone (there: %s)', async (exists, error) => {
  jest.spyOn(files, 'exists').mockResolvedValue(exists);
  const { result } = await open('file:///ride.mp4');
  expect([result.current.error, Boolean(result.current.uri)]).toEqual([error, exists]);
  expect(fetch).not.toHaveBeenCalled();
});

it('goes straight back without an address', async () => {
  expect((await open('')).goBack).toHaveBeenCalledTimes(1);
});
