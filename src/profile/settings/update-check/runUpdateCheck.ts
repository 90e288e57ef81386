import { ErrorDialog, InfoDialog, promiseDialog, SingleActionDialog } from '@/components/dialogs';
import { type TextKey, t } from '@/core/i18n';
import { createLogger } from '@/core/log';
import { isIOS, settings } from '@/core/settings';
import { packageManifest } from '@/core/transfer';
import { links } from '@/platform/links';
import { type AvailableUpdate, overTheAir, type UpdatePackage } from '@/platform/over-the-air';
import { storeVersion } from '@/platform/store-version';
import { CancelableLoadingDialog } from './CancelableLoadingDialog';
import { decorateWithCloseMethod } from './decorateWithCloseMethod';

/** Only the oldest dialog shows: this one is closed before any other is asked for. */
type CheckingDialog = { close(): void; isCancelled(): boolean };

const logger = createLogger('CheckForUpdates');

const showError = (message: TextKey) => promiseDialog(ErrorDialog, { message: t(message) });

const ask = async (title: TextKey, message: TextKey) =>
  (await promiseDialog(SingleActionDialog, { title: t(title), message: t(message) })) === SingleActionDialog.Result.OK;

const askToUpdate = () => ask('Profile.UPDATE.UPDATE_AVAILABLE', 'Profile.UPDATE.DO_YOU_WANT_TO_UPDATE');

const offerStore = async (answer: { storeUrl: string }, checking: CheckingDialog) => {
  logger.trace('Store update exists', answer);
  const canOpen = await links.canOpen(answer.storeUrl);
  checking.close();
  if (!canOpen) {
    logger.warn('Store link unsupported', answer);
    await showError(isIOS ? 'Profile.UPDATE.CANNOT_OPEN_APPSTORE_LINK' : 'Profile.UPDATE.CANNOT_OPEN_GOOGLE_PLAY_LINK');
  } else if (await ask('AppUpdate.UPDATE_HEADER', 'AppUpdate.UPDATE_MESSAGE')) {
    logger.trace('Open store');
    await links.open(answer.storeUrl);
  } else logger.trace("Don't want to go to the store");
};

const offerRestart = async (pending: UpdatePackage, checking: CheckingDialog) => {
  logger.trace('App restart is needed', { version: pending.id });
  checking.close();
  if (await askToUpdate()) await overTheAir.install(pending, 'now');
  else logger.trace("Don't want to restart");
};

const install = async (update: AvailableUpdate) => {
  logger.trace('Downloading OTA update');
  const InstallingDialog = decorateWithCloseMethod(CancelableLoadingDialog);
  try {
    const cancelling = promiseDialog(InstallingDialog, { title: t('Profile.UPDATE.INSTALLING_UPDATE') });
    const downloaded = await Promise.race([cancelling, update.download()]);
    if (!downloaded || downloaded === CancelableLoadingDialog.Result.CANCEL) {
      logger.trace('Canceled downloading OTA update');
      return;
    }
    InstallingDialog.close();
    logger.trace('Installing OTA update');
    await overTheAir.install(downloaded, 'nextStart');
    logger.trace('Restarting the app');
    await overTheAir.install(downloaded, 'now');
  } catch (e) {
    logger.error("Can't download OTA update", { e });
    InstallingDialog.close();
    await showError('Profile.UPDATE.CANNOT_DOWNLOAD_UPDATE');
  }
};

const offerNewCode = async (checking: CheckingDialog) => {
  logger.trace('Checking OTA update');
  const update = await overTheAir.check(settings.codePushDeploymentKey);
  if (checking.isCancelled()) return;
  checking.close();
  if (!update) {
    logger.trace('No OTA updates');
    await promiseDialog(InfoDialog, {
      title: t('Profile.UPDATE.NO_UPDATES'),
      message: t('Profile.UPDATE.YOU_ARE_RUNNING_LATEST_VERSION'),
    });
    return;
  }
  logger.trace('OTA update found', { version: update.id });
  if (await askToUpdate()) await install(update);
  else logger.trace("Don't want to install OTA");
};

const check = async (checking: CheckingDialog) => {
  logger.trace('Checking version in App/Play Store');
  const answer = await storeVersion.check({ currentVersion: packageManifest.version, reportFailures: true });
  if (answer.isNeeded) return offerStore(answer, checking);
  if (!settings.codePushDeploymentKey) {
    logger.warn('Missing deployment key');
    return checking.close();
  }
  logger.trace('Checking for pending restart');
  const pending = await overTheAir.pending();
  return pending ? offerRestart(pending, checking) : offerNewCode(checking);
};

/** The store first, then the app's own code. */
export const runUpdateCheck = async (checking: CheckingDialog) => {
  try {
    await check(checking);
  } catch (error) {
    logger.error('Unhandled error', error);
    checking.close();
    await showError('General.SERVER_ERROR');
  }
};
