import { logError } from '@/core/log';
import { storedFiles } from '@/platform/stored-files';
import { BackgroundUploader } from '../uploads/BackgroundUploader';
import { uriToPath } from '../uploads/uriToPath';

export const discardVideoRecording = (uri: string) => {
  BackgroundUploader.deleteFakeReference(uri);
  const oldVideoPath = uriToPath(uri);
  storedFiles
    .remove(oldVideoPath)
    .catch((error: unknown) => logError('LiveTracking', 'Error discarding live video', { error, oldVideoPath }));
};
