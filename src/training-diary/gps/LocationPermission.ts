import { promiseDialog, SingleActionDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { logError } from '@/core/log';
import { systemAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { locationPermissions } from '@/platform/location-permission';
import type { PermissionStatus } from '@/platform/permissions';
import { showSystemNotice } from '@/platform/system-notice';

const FIRST_ANDROID_THAT_ASKS = 23;
const FIRST_ANDROID_WITH_APPROXIMATE_LOCATION = 31;

const isAllowedStatus = (status: PermissionStatus) => status === 'granted' || status === 'limited';

const agreesTo = async (subject: 'LOCATION_SERVICES' | 'UPGRADE_ACCURACY') => {
  const answer = await promiseDialog(SingleActionDialog, {
    title: t(`TrainingDiary.GPS_TRACKER.${subject}.TITLE`),
    message: t(`TrainingDiary.GPS_TRACKER.${subject}.MESSAGE`),
  });
  return answer === SingleActionDialog.Result.OK;
};

const ensureIosLocationPermissions = async () => {
  const status = await locationPermissions.requestWhenInUse();
  if (status === 'denied') systemAlert.show(t('TrainingDiary.GPS_TRACKER.LOCATION_PERMISSION_DENIED'), '');
  if (status === 'disabled' && (await agreesTo('LOCATION_SERVICES'))) {
    links.openAppSettings().catch(() => systemAlert.show(t('TrainingDiary.GPS_TRACKER.CANT_OPEN_SETTINGS'), ''));
  }
  return status === 'granted';
};

const ensureAndroidLocationPermissions = async () => {
  if (device.androidApiLevel < FIRST_ANDROID_THAT_ASKS) return true;
  if (device.androidApiLevel < FIRST_ANDROID_WITH_APPROXIMATE_LOCATION) {
    return isAllowedStatus(await locationPermissions.requestPrecise());
  }
  if (await locationPermissions.isAllowed('preciseLocation')) return true;
  if (await locationPermissions.isAllowed('approximateLocation')) return true;

  const { preciseLocation, approximateLocation } = await locationPermissions.requestBoth();
  if (isAllowedStatus(preciseLocation)) return true;
  const mayUpgrade = isAllowedStatus(approximateLocation) && preciseLocation === 'blocked';
  if (!mayUpgrade || !(await agreesTo('UPGRADE_ACCURACY'))) return false;
  return isAllowedStatus((await locationPermissions.requestBoth()).preciseLocation);
};

export const LocationPermission = {
  /** Asks where needed and explains a refusal; true when a ride may start. Never fails. */
  async hasLocationPermission(): Promise<boolean> {
    const isAndroid = device.os === 'android';
    const ensure = isAndroid ? ensureAndroidLocationPermissions : ensureIosLocationPermissions;
    const isAllowed = await ensure().catch((e) => {
      logError('LocationPermission', 'Failed to ask for the location', { e });
      return false;
    });
    if (isAndroid && !isAllowed) showSystemNotice(t('TrainingDiary.GPS_TRACKER.LOCATION_PERMISSION_DENIED'));
    return isAllowed;
  },
};
