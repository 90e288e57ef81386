import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';

/** From this Android version on, an app may add to the library without asking. */
const SAVING_WITHOUT_PERMISSION = 29;

export const SavePermissionService = {
  ensureSavePermissionGiven: async () => {
    if (device.os === 'ios' || device.androidApiLevel >= SAVING_WITHOUT_PERMISSION) return true;
    const status = await permissions.request('writeStorage');
    return status === 'granted' || status === 'limited';
  },
};
