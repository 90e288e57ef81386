import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { isGiven } from './photoPermissions';

/** From this Android version on, an app may add to the library without asking. */
const SAVING_WITHOUT_PERMISSION = 29;

export const SavePermissionService = {
  ensureSavePermissionGiven: async () => {
    if (device.os === 'ios' || device.androidApiLevel >= SAVING_WITHOUT_PERMISSION) return true;
    return isGiven(await permissions.request('writeStorage'));
  },
};
