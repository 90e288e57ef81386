import { createLogger } from '@/core/log';
import { downloadFileWithProgress, extensionOf } from '@/core/transfer';
import { cacheFolder } from '@/platform/cache-folder';
import type { CancellationToken } from '../cancelablePromise';

const logger = createLogger('ShareResultsItemsSheet');
const folder = cacheFolder('velor-share');

const findCachedFile = async (fileName: string, url: string) => {
  const file = folder.find(fileName);
  if (!file) {
    logger.trace("File doesn't exist");
    return null;
  }
  const { ok, status, headers } = await fetch(url, { method: 'HEAD' });
  if (!ok) {
    logger.warn('Server returned not 2XX for HEAD request', { status });
    return null;
  }
  const contentLength = headers.get('Content-Length');
  if (contentLength === null || Number(contentLength) !== file.size) {
    logger.trace('Different content size', { headers: { contentLength }, fileStats: file });
    return null;
  }
  logger.trace('Cache entry looks valid');
  return file.uri;
};

/** Gives the address of the video on this device. Only a whole video reaches the cache. */
export const downloadVideoFile = async (job: CancellationToken, url: string, onProgress: (share: number) => void) => {
  const fileName = `tmp.${extensionOf(url) || 'mp4'}`;
  const cached = await findCachedFile(fileName, url);
  if (cached) return cached;
  job.throwIfCanceled();

  const download = downloadFileWithProgress({
    downloadUrl: url,
    isPatient: true,
    onProgress: ({ progress }) => onProgress(progress),
  });
  const stopListening = job.onCancel(download.cancel);
  try {
    const uri = await folder.take((await download).path(), fileName);
    onProgress(1);
    return uri;
  } finally {
    stopListening();
    // In place of whatever the broken-off transfer ended with.
    job.throwIfCanceled();
  }
};

export const clearSharingCache = () => {
  try {
    folder.remove();
  } catch (e) {
    logger.error('Error clearing sharing cache', { e });
  }
};
