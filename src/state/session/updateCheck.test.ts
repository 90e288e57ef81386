import { settings } from '@/core/settings';
import { type AvailableUpdate, overTheAir } from '@/platform/over-the-air';
import { handleOTAUpdates } from './updateCheck';

const check = jest.spyOn(overTheAir, 'check');
const install = jest.spyOn(overTheAir, 'install').mockResolvedValue();
const update = { id: 'new' };

const offer = (offered: Partial<AvailableUpdate>) => {
  const download = jest.fn(async () => update);
  check.mockResolvedValue({ id: 'u1', isMandatory: false, failedInstall: false, download, ...offered });
  return download;
};

const downloadIn = (milliseconds: number, error?: Error) => (): Promise<typeof update> =>
  new Promise((resolve, reject) => setTimeout(() => (error ? reject(error) : resolve(update)), milliseconds));

/** Runs the check for so long and tells whether it has come back. */
const runFor = async (milliseconds: number) => {
  const cameBack = jest.fn();
  handleOTAUpdates().then(cameBack);
  await jest.advanceTimersByTimeAsync(milliseconds);
  return cameBack.mock.calls.length > 0;
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(settings, 'codePushDeploymentKey', 'key');
  check.mockClear();
  install.mockClear();
});
afterEach(() => jest.useRealTimers());

it('asks nobody without a key', async () => {
  jest.replaceProperty(settings, 'codePushDeploymentKey', '');
  expect(await runFor(0)).toBe(true);
  expect(check).not.toHaveBeenCalled();
});

it('leaves an update alone that failed before', async () => {
  const download = offer({ failedInstall: true, isMandatory: true });
  expect(await runFor(0)).toBe(true);
  expect(download).not.toHaveBeenCalled();
});

it('holds nobody up for an optional update, and checks no more until it is there', async () => {
  offer({ download: downloadIn(60_000) });
  expect(await runFor(0)).toBe(true);
  expect(await runFor(0)).toBe(true);
  expect(check).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(install.mock.calls).toEqual([[update, 'nextStart']]);
});

it('waits three seconds for a required update, then takes it at the next start', async () => {
  offer({ isMandatory: true, download: downloadIn(5000) });
  expect(await runFor(2999)).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  expect(install).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(install.mock.calls).toEqual([[update, 'nextStart']]);
});

it.each([
  ['the service', () => check.mockRejectedValueOnce(new Error('offline'))],
  ['a required download', () => offer({ isMandatory: true, download: downloadIn(100, new Error('offline')) })],
  ['an optional download', () => offer({ download: downloadIn(100, new Error('offline')) })],
])('goes on when %s fails, and may check again', async (_, fail) => {
  fail();
  expect(await runFor(100)).toBe(true);
  offer({ failedInstall: true });
  await runFor(0);
  expect(check).toHaveBeenCalledTimes(2);
});

// The last one: the check never comes back from it.
it('starts the app anew with a required update that comes in time', async () => {
  offer({ isMandatory: true, download: downloadIn(2000) });
  expect(await runFor(60_000)).toBe(false);
  expect(install.mock.calls).toEqual([[update, 'now']]);
});
