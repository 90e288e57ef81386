import { File } from 'expo-file-system';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { Platform } from 'react-native';
import { cancelablePromise } from '@/analysis/cancelablePromise';
import { downloadVideoFile } from '@/analysis/share/sharingCache';
import { saveVideoToLibrary } from '@/video/saveVideoToLibrary';

jest.mock('expo-keep-awake', () => ({
  ...jest.requireActual('expo-keep-awake'),
  activateKeepAwakeAsync: jest.fn(() => Promise.reject(new Error('No window'))),
  deactivateKeepAwake: jest.fn(async () => {}),
}));

const isIphone = Platform.OS === 'ios';

const leaveToSystem = jest.spyOn(File, 'createDownloadTask');
const sessionTypes = () => leaveToSystem.mock.calls.map(([, , options]) => options?.sessionType);

beforeEach(() => leaveToSystem.mockClear());

const save = () =>
  saveVideoToLibrary({
    url: 'https://store.example/lesson.mp4',
    leastFreeBytes: 0,
    onProgress: () => {},
    signal: new AbortController().signal,
  });

test('a lesson is saved by an iPhone also behind a locked screen, and keeps an Android phone from locking it', async () => {
  global.fetch = jest.fn(async () => new Response());
  expect(await save()).toBe('saved');
  expect(sessionTypes()).toEqual(isIphone ? ['background'] : []);
  const screen = [activateKeepAwakeAsync, deactivateKeepAwake].map((call) => jest.mocked(call).mock.calls.length);
  expect(screen).toEqual(isIphone ? [0, 0] : [1, 1]);
});

test('so is a ride that will be shared', async () => {
  global.fetch = jest.fn(async () => new Response());
  const job = cancelablePromise((token) => downloadVideoFile(token, 'https://store.example/ride.mp4', () => {}));
  // The stand-in for the iPhone's service writes no file.
  await job.catch(() => {});
  expect(sessionTypes()).toEqual(isIphone ? ['background'] : []);
});

test('without a network an iPhone says so, and waits for none', async () => {
  global.fetch = jest.fn(async () => Promise.reject(new TypeError('No network')));
  const outcome = await save().catch(({ message }: TypeError) => message);
  expect(outcome).toBe(isIphone ? 'No network' : 'saved');
});
