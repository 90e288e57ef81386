import { sleep } from '@/core/events';
import { createLogger, flushLogs, logUnhandled } from '@/core/log';
import { settings } from '@/core/settings';
import { type AvailableUpdate, overTheAir, type UpdatePackage } from '@/platform/over-the-air';

const REQUIRED_UPDATE_TIMEOUT = 3000;

const logger = createLogger('BootstrapService');

let isChecking = false;
let isDownloadingInBackground = false;

const installOnNextStart = async (
  download: Promise<UpdatePackage>,
  texts: { installing: string; failed: string },
  failureData: (error: unknown) => unknown,
) => {
  isDownloadingInBackground = true;
  try {
    const update = await download;
    logger.trace(texts.installing);
    await overTheAir.install(update, 'nextStart');
  } catch (error) {
    logger.error(texts.failed, failureData(error));
  } finally {
    isDownloadingInBackground = false;
  }
};

const takeRequiredUpdate = async (update: AvailableUpdate) => {
  logger.trace('Downloading required update');
  const download = update.download();
  const inTime = await Promise.race([download, sleep(REQUIRED_UPDATE_TIMEOUT)]);
  if (inTime) {
    logger.trace('Installing required update right away');
    await flushLogs();
    await overTheAir.install(inTime, 'now');
    // The app starts anew any moment: whoever waits for the check must not go on with the old code.
    await new Promise(() => undefined);
  }
  logger.trace('Required update downloading timed out');
  installOnNextStart(
    download,
    {
      installing: 'Installing required update on next restart',
      failed: 'Faied to download required update in background',
    },
    (error) => error,
  ).catch(logUnhandled('BootstrapService'));
};

const takeOptionalUpdate = (update: AvailableUpdate) => {
  logger.trace('Downloading non-required update');
  installOnNextStart(
    update.download(),
    {
      installing: 'Installing non-required update on next restart',
      failed: 'Faied to download non-required update',
    },
    (e) => ({ e }),
  ).catch(logUnhandled('BootstrapService'));
};

const check = async () => {
  if (!settings.codePushDeploymentKey) {
    logger.trace('Code push deployment key is missing, skip update');
    return;
  }
  logger.trace('Notify last update installation is OK');
  await overTheAir.confirmRunning();
  logger.trace('Checking for update');
  const update = await overTheAir.check(settings.codePushDeploymentKey);
  if (!update) logger.trace('Up to date');
  else if (update.failedInstall) logger.trace('Update was previously failed to install');
  else if (await overTheAir.pending()) logger.trace('Already have a pending update');
  else if (update.isMandatory) await takeRequiredUpdate(update);
  else takeOptionalUpdate(update);
};

/** Never rejects: a failed update must not keep anybody from the app. */
export const handleOTAUpdates = async () => {
  if (isChecking || isDownloadingInBackground) {
    logger.trace('Already running OTA check');
    return;
  }
  isChecking = true;
  try {
    await check();
  } catch (error) {
    logger.error('Error installing OTA update', error);
  } finally {
    isChecking = false;
  }
};
