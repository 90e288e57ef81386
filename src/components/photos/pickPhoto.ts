import { Notify } from '@/core/notify';
import { imagePicker, type PickedAsset } from '@/platform/image-picker';
import { photoPermissions } from './photoPermissions';

export type PhotoSource = 'camera' | 'library';

const isAllowed: Record<PhotoSource, () => Promise<boolean>> = {
  camera: () => photoPermissions.ensureCameraPermissionIsGranted(),
  library: () => photoPermissions.ensureReadPermissionIsGranted(),
};

/** Nothing when the person refuses or leaves, and after a failure. */
export const pickPhoto = async (source: PhotoSource): Promise<PickedAsset | undefined> => {
  if (!(await isAllowed[source]())) return undefined;
  const { errorCode, assets } = await imagePicker[source]({ mediaType: 'photo' });
  if (errorCode === 'camera_unavailable') await Notify('No camera', 'There is no camera on the device');
  return assets?.[0];
};
