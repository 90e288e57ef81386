import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { View } from 'react-native';
import { promiseDialog } from '@/components/dialogs';
import { drawScreen } from '@/components/testWindow';
import { settle } from '@/core/api/testServer';
import { settings } from '@/core/settings';
import { links } from '@/platform/links';
import { type AvailableUpdate, overTheAir } from '@/platform/over-the-air';
import { storeVersion } from '@/platform/store-version';
import { createStore } from '@/state/store';
import { CheckForUpdates } from './CheckForUpdates';

const store = jest.spyOn(storeVersion, 'check');
const pending = jest.spyOn(overTheAir, 'pending');
const check = jest.spyOn(overTheAir, 'check');
const install = jest.spyOn(overTheAir, 'install');
const open = jest.spyOn(links, 'open');
jest.spyOn(links, 'canOpen').mockImplementation(async (url) => url.startsWith('https:'));

const inStore = { isNeeded: true, storeUrl: 'https://store.example/app' };
const downloaded = { id: 'u1' };
const offer = (download: AvailableUpdate['download']) => ({
  id: 'u1',
  isMandatory: false,
  failedInstall: false,
  download,
});

const later = <Value,>() => {
  let give: (value: Value) => void = () => undefined;
  const promise = new Promise<Value>((resolve) => {
    give = resolve;
  });
  return { promise, give: (value: Value) => act(async () => give(value)) };
};

const start = () => {
  drawScreen(<View />, createStore());
  act(() => void promiseDialog(CheckForUpdates));
};

const answer = async (title: string, button: string) => {
  await screen.findByText(title);
  fireEvent.click(screen.getByText(button));
};

const expectNoDialog = async () => {
  await act(settle);
  await waitFor(() => expect(screen.queryByRole('heading')).toBeNull());
};

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(settings, { codePushDeploymentKey: 'key' });
  store.mockResolvedValue({ isNeeded: false, storeUrl: '' });
  pending.mockResolvedValue(null);
  check.mockResolvedValue(null);
  install.mockResolvedValue();
  open.mockResolvedValue();
});

it('offers the store without asking for new code, also after Cancel', async () => {
  const answered = later<typeof inStore>();
  store.mockReturnValue(answered.promise);
  start();
  await answer('Checking for updates...', 'Cancel');
  await answered.give(inStore);
  await answer('New version available', 'OK');
  await waitFor(() => expect(open).toHaveBeenCalledWith(inStore.storeUrl));
  expect(check).not.toHaveBeenCalled();
});

it.each([
  [/already running the latest version/, () => undefined],
  [/Please open .* and update Tovanik/, () => store.mockResolvedValue({ isNeeded: true, storeUrl: 'market://app' })],
  [/Server error/, () => store.mockRejectedValue(new Error('offline'))],
])('ends with %s', async (message, arrange) => {
  arrange();
  start();
  expect(await screen.findByText(message)).toBeTruthy();
});

it('closes without a word where the build takes no updates', async () => {
  Object.assign(settings, { codePushDeploymentKey: '' });
  start();
  await expectNoDialog();
  expect(check).not.toHaveBeenCalled();
});

it('restarts into an update that waits already', async () => {
  pending.mockResolvedValue(downloaded);
  start();
  await answer('New update', 'OK');
  await waitFor(() => expect(install.mock.calls).toEqual([[downloaded, 'now']]));
  expect(check).not.toHaveBeenCalled();
});

it('offers no new code after Cancel', async () => {
  const found = later<AvailableUpdate>();
  check.mockReturnValue(found.promise);
  start();
  await answer('Checking for updates...', 'Cancel');
  await found.give(offer(async () => downloaded));
  await expectNoDialog();
});

it('installs and restarts, and leaves no dialog behind a download that is done at once', async () => {
  check.mockResolvedValue(offer(async () => downloaded));
  start();
  await answer('New update', 'OK');
  await waitFor(() => expect(install).toHaveBeenLastCalledWith(downloaded, 'now'));
  await expectNoDialog();
});

it('installs nothing after Cancel during the download', async () => {
  const download = later<typeof downloaded>();
  check.mockResolvedValue(offer(() => download.promise));
  start();
  await answer('New update', 'OK');
  await answer('Installing the update, please wait', 'Cancel');
  await download.give(downloaded);
  await expectNoDialog();
  expect(install).not.toHaveBeenCalled();
});

it('tells of a download that failed', async () => {
  check.mockResolvedValue(offer(() => Promise.reject(new Error('wrong signature'))));
  start();
  await answer('New update', 'OK');
  await screen.findByText('Update can not be downloaded. Please try again later');
  expect(install).not.toHaveBeenCalled();
});
