import { act, screen, waitFor } from '@testing-library/react';
import { SavePermissionService } from '@/components/photos/SavePermissionService';
import { logError } from '@/core/log';
import { links } from '@/platform/links';
import { mediaLibrary } from '@/platform/media-library';
import { type DownloadAnswer, transfer } from '@/platform/transfer';
import { invalidateActivities } from '@/state/activities';
import { booking, openActivityTab, press } from '../activityTab.testing';

jest.mock('@/core/log', () => ({ ...jest.requireActual('@/core/log'), logError: jest.fn() }));

afterEach(() => jest.restoreAllMocks());

const signedLink = 'https://storage.example.com/ride?key=secret';

const openVideo = async ({
  video = signedLink,
  videoPlaybackHint = '',
  freeBytes = 5_000_000_001,
  isAllowed = true,
}) => {
  const downloads: { arrive(): void; fail(): void; cancel: jest.Mock }[] = [];
  jest.spyOn(transfer, 'download').mockImplementation(({ extension }) => {
    const cancel = jest.fn();
    const answer = new Promise<DownloadAnswer>((resolve, reject) => {
      const fail = () => reject(new Error(`No answer from ${video}`));
      cancel.mockImplementation(fail);
      downloads.push({ arrive: () => resolve({ path: () => `file:///video.${extension}` }), fail, cancel });
    });
    return Object.assign(answer, { cancel });
  });
  jest.spyOn(mediaLibrary, 'freeBytes').mockResolvedValue(freeBytes);
  jest.spyOn(SavePermissionService, 'ensureSavePermissionGiven').mockResolvedValue(isAllowed);
  const saveVideo = jest.spyOn(mediaLibrary, 'saveVideo').mockResolvedValue(true);
  const row = booking({ type: 'feedback', video, videoPlaybackHint });
  const { store } = await openActivityTab({ rows: [row] });

  const download = async () => {
    await press('Download');
    await waitFor(() => expect(downloads).toHaveLength(1));
    return downloads.pop();
  };
  return { row, store, download, downloads, saveVideo };
};

it('cancels quietly at a second press, and saves once when the download may finish', async () => {
  const { download, downloads, saveVideo } = await openVideo({});
  const first = await download();
  await press('Cancel Download');
  expect(first?.cancel).toHaveBeenCalled();

  const second = await download();
  expect(screen.queryByRole('alert')).toBeNull();
  await act(async () => second?.arrive());
  await screen.findByText('Done!');
  await press('Video is downloaded successfully');
  expect([saveVideo.mock.calls, downloads]).toEqual([[['file:///video.mp4']], []]);
});

it('ends a download with its list, not with a load of it, which signs the link anew', async () => {
  const { row, store, download } = await openVideo({});
  const running = await download();
  row.video = signedLink.replace('secret', 'next-secret');
  act(() => {
    store.dispatch(invalidateActivities());
  });
  expect(screen.queryByRole('button', { name: 'Cancel Download' })).toBeNull();
  await screen.findByRole('button', { name: 'Cancel Download' });
  expect(running?.cancel).not.toHaveBeenCalled();
  await press('Feedback', 'tab');
  expect(running?.cancel).toHaveBeenCalled();
});

it("tells of a failed download and keeps the link's query out of the log", async () => {
  const running = await (await openVideo({})).download();
  await act(async () => running?.fail());
  await screen.findByText(/Could not download the video/);
  expect(logError).toHaveBeenCalledWith('Feedback video', "Can't download video", {
    videoUrl: 'https://storage.example.com/ride',
  });
});

it.each([
  [{ freeBytes: 5_000_000_000 }, 'There is not enough free space on your device'],
  [{ isAllowed: false }, 'Something went wrong, please try again'],
  [{ video: '' }, 'URL is invalid.'],
  [{ video: 'file:///data/secret.mp4' }, 'URL is invalid.'],
])('downloads nothing with %j', async (scene, message) => {
  const { downloads } = await openVideo(scene);
  await press('Download');
  await screen.findByText(message);
  expect(downloads).toEqual([]);
});

it.each([
  ['https://example.com/watch', 1],
  ['javascript:alert(1)', 0],
  ['tel:0701234567', 0],
])('opens the page %s so many times: %i', async (video, times) => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  await openVideo({ video, videoPlaybackHint: 'html' });
  await press('Play video');
  expect(open).toHaveBeenCalledTimes(times);
  expect(screen.queryByRole('button', { name: 'Download' })).toBeNull();
});
