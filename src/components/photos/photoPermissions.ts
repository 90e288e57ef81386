import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { Notify } from '@/core/notify';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { type PermissionStatus, permissions } from '@/platform/permissions';

/** From this Android version on, the system's own photo picker asks for nothing. */
const PICKER_WITHOUT_PERMISSION = 33;

export const isGiven = (status: PermissionStatus) => status === 'granted' || status === 'limited';

/** Nobody waits for the person to close the alert. */
const pointToSettings = (title: string, message: string) => {
  Notify(title, message)
    .then(() => links.openAppSettings())
    .catch(logUnhandled('photoPermissions'));
};

const requestRead = async (): Promise<PermissionStatus> =>
  device.os === 'android' && device.androidApiLevel < PICKER_WITHOUT_PERMISSION
    ? permissions.request('readStorage')
    : 'granted';

/** Each tells whether the app may; after a refusal the person is shown the way to the phone's settings. */
export const photoPermissions = {
  ensureReadPermissionIsGranted: async ({
    messageIfAccessDenied = t('General.PLEASE_ALLOW_IF_YOU_WANT_UPLOAD_PHOTO'),
  }: {
    messageIfAccessDenied?: string;
  } = {}) => {
    if (isGiven(await requestRead())) return true;
    pointToSettings(t('General.REQUEST_ACCESS_TO_PHOTO'), messageIfAccessDenied);
    return false;
  },

  ensureCameraPermissionIsGranted: async () => {
    if (isGiven(await permissions.request('camera'))) return true;
    pointToSettings(
      t('General.REQUEST_ACCESS_TO_PHOTO_AND_CAMERA'),
      t('General.PLEASE_ALLOW_IF_YOU_WANT_UPLOAD_PHOTO'),
    );
    return false;
  },
};
