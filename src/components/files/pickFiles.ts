import { photoPermissions } from '@/components/photos/photoPermissions';
import type { FileDescription } from '@/core/api';
import { t } from '@/core/i18n';
import { createLogger, logUnhandled } from '@/core/log';
import { Notify } from '@/core/notify';
import { files } from '@/platform/files';
import { imagePicker, type PickedAsset, type PickerOptions } from '@/platform/image-picker';

export type PickedFile = FileDescription & {
  uri: string;
  /** These two come from the photo and video library only. */
  videoDurationMillis?: number | null;
  creationDate?: string | null;
};

const mediaLogger = createLogger('pickMedia');
const documentsLogger = createLogger('pickDocuments');

const fileOf = ({ fileName, type, fileSize = 0, uri, duration, timestamp }: PickedAsset): PickedFile => ({
  fileName,
  contentType: type === 'image/jpg' ? 'image/jpeg' : type,
  fileSize,
  uri,
  videoDurationMillis: duration !== undefined && Number.isFinite(duration) ? Math.floor(duration) : null,
  // The clock of video files begins in 1904: one that was never set shows that year.
  creationDate: timestamp && !timestamp.startsWith('1904') ? timestamp : null,
});

type MediaOptions = Omit<PickerOptions, 'durationLimitSeconds'> & {
  videoMaxDurationMillis?: number;
  messageIfAccessDenied?: string;
};

/** From the photo and video library. Null when the person refuses or leaves, and after a failure. */
export const pickMedia = async ({
  videoMaxDurationMillis = 0,
  messageIfAccessDenied,
  ...options
}: MediaOptions): Promise<PickedFile[] | null> => {
  if (!(await photoPermissions.ensureReadPermissionIsGranted({ messageIfAccessDenied }))) return null;
  const result = await imagePicker.library({ ...options, durationLimitSeconds: videoMaxDurationMillis / 1000 });
  if (result.didCancel) {
    mediaLogger.info('Canceled picking media');
    return null;
  }
  if (!result.assets) {
    mediaLogger.error('Error picking media', { error: result.errorCode });
    if (result.errorCode === 'camera_unavailable')
      Notify('No camera', 'There is no camera on the device').catch(logUnhandled('pickMedia'));
    return null;
  }
  mediaLogger.trace('Selected media', { mediaType: options.mediaType, messageIfAccessDenied, result });
  return result.assets.map(fileOf);
};

/** All of the picked documents or none: null when the person leaves, and after a failure, which an alert tells. */
export const pickDocuments = async (): Promise<PickedFile[] | null> => {
  try {
    const documents = await files.pickDocuments({ multiple: true });
    return (
      documents?.map(({ name, type, size, uri }) => ({ fileName: name, contentType: type, fileSize: size, uri })) ??
      null
    );
  } catch (error) {
    documentsLogger.error('Error picking files', error);
    Notify(t('TrainingDiary.UNSUPPORTED_ATTACHMENT'), t('TrainingDiary.CANNOT_PICK_UNSUPPORTED_ATTACHMENT')).catch(
      logUnhandled('pickDocuments'),
    );
    return null;
  }
};
