import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { startTestServer } from '@/core/api/testServer';
import { downloadFileWithProgress } from '@/core/transfer';
import { mediaLibrary } from '@/platform/media-library';
import { createStore } from '@/state/store';
import List from './List';

jest.mock('@/core/transfer', () => ({ ...jest.requireActual('@/core/transfer'), downloadFileWithProgress: jest.fn() }));
jest.mock('@/core/log', () => ({ ...jest.requireActual('@/core/log'), logError: jest.fn(), logWarn: jest.fn() }));

afterEach(() => jest.restoreAllMocks());

const ALL = 'GET /training-sessions/archive/all';

const recording = (id: string, localTime: string, duration: number) => ({
  id,
  createdAt: new Date(localTime).toISOString(),
  duration,
  name: 'Erik',
  thumbnail: null,
  url: `https://videos.test/${id}.mp4`,
});
const lesson = recording('a', '2025-03-05T09:00', 45);

const open = (sessions?: object[]) => {
  const server = startTestServer();
  if (sessions) server.answer(ALL, { sessions });
  drawScreen(
    <NavigationContainer>
      <List />
    </NavigationContainer>,
    createStore(),
  );
  return server;
};
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

it('groups by the local day, the newest first', async () => {
  open([lesson, recording('b', '2025-03-06T00:05', 725), recording('c', '2025-03-05T18:00', 3725)]);

  const texts = await screen.findAllByText(/^Mar|^\d+:/);

  expect(texts.map((text) => text.textContent)).toEqual(['Mar 06, 2025', '12:05', 'Mar 05, 2025', '1:02:05', '0:45']);
});

it('tells of a failed load, stops turning, and does not claim that there are none', async () => {
  const server = open();
  await press('OK');
  expect(screen.getByRole('button', { name: 'Refresh' }).getAttribute('aria-busy')).not.toBe('true');
  expect(screen.queryByText(/any recorded sessions/)).toBeNull();

  server.answer(ALL, { sessions: [] });
  await press('Try again');
  await screen.findByText(/any recorded sessions/);
});

it('asks before it deletes, and keeps the tile when the server refuses', async () => {
  const server = open([lesson]);
  await press('Remove');
  await press('Cancel');
  expect(server.requests).toEqual([ALL]);

  await press('Remove');
  await press('OK');
  await screen.findByText('Error');
  expect(server.requests).toEqual([ALL, 'POST /training-sessions/archive/a/delete']);
  expect(screen.getByText('0:45')).toBeTruthy();
});

it('takes a recording away that another phone has deleted', async () => {
  const server = open([lesson]);
  server.answer('POST /training-sessions/archive/a/delete', {}, 404);
  await press('Remove');
  await press('OK');
  await screen.findByText(/any recorded sessions/);
  expect(screen.queryByText('Error')).toBeNull();
});

describe('a download', () => {
  const start = async (freeBytes: number, answer: () => Promise<object>) => {
    const cancel = jest.fn();
    (downloadFileWithProgress as jest.Mock).mockImplementation(() => Object.assign(answer(), { cancel }));
    jest.spyOn(mediaLibrary, 'freeBytes').mockResolvedValue(freeBytes);
    const saveVideo = jest.spyOn(mediaLibrary, 'saveVideo').mockResolvedValue(true);
    open([lesson]);
    await press('Download');
    await press('OK');
    return { cancel, saveVideo };
  };
  const file = async () => ({ path: () => 'cache/a.mp4' });

  it.each([
    ['too little room', 999_999_999, file, 'Not enough free space'],
    ['a failure', 1e9, () => Promise.reject(new Error('404')), 'Error'],
  ])('tells of %s and frees the screen', async (_, freeBytes, answer, title) => {
    const { saveVideo } = await start(freeBytes, answer);
    await screen.findByText(title);
    expect(screen.queryByText('Downloading file')).toBeNull();
    expect(saveVideo).not.toHaveBeenCalled();
  });

  it('is saved with exactly one gigabyte free', async () => {
    const { saveVideo } = await start(1e9, file);
    await waitFor(() => expect(saveVideo).toHaveBeenCalledWith('cache/a.mp4'));
    await waitFor(() => expect(screen.queryByText('Downloading file')).toBeNull());
  });

  it('is gone at once when it is cancelled', async () => {
    const asked = jest.fn(() => new Promise<object>(() => undefined));
    const { cancel } = await start(1e9, asked);
    await waitFor(() => expect(asked).toHaveBeenCalled());
    expect(screen.queryByRole('button', { name: 'Remove' })).toBeNull();
    await press('Cancel Download');
    expect(screen.queryByText('Downloading file')).toBeNull();
    expect(screen.getByRole('button', { name: 'Remove' })).toBeTruthy();
    expect(cancel).toHaveBeenCalledTimes(1);
  });
});
