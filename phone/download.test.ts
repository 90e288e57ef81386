import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { saveVideoToLibrary } from '@/video/saveVideoToLibrary';

const isIphone = Platform.OS === 'ios';

const leaveToSystem = jest.spyOn(File, 'createDownloadTask');

const save = () =>
  saveVideoToLibrary({
    url: 'https://store.example/lesson.mp4',
    leastFreeBytes: 0,
    onProgress: () => {},
    signal: new AbortController().signal,
  });

test('a lesson is saved by an iPhone also behind a locked screen', async () => {
  global.fetch = jest.fn(async () => new Response());
  expect(await save()).toBe('saved');
  const sessionTypes = leaveToSystem.mock.calls.map(([, , options]) => options?.sessionType);
  expect(sessionTypes).toEqual(isIphone ? ['background'] : []);
  expect(new Directory(Paths.cache).list()).toEqual([]);
});

test('without a network an iPhone says so, and waits for none', async () => {
  global.fetch = jest.fn(async () => Promise.reject(new TypeError('No network')));
  const outcome = await save().catch(({ message }: TypeError) => message);
  expect(outcome).toBe(isIphone ? 'No network' : 'saved');
});
