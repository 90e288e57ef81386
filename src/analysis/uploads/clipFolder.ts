import { createLogger, logUnhandled } from '@/core/log';
import { storedFiles } from '@/platform/stored-files';
import { newUuid } from '@/platform/uuid';
import { LiveVideoReferences } from './LiveVideoReferences';
import { UploadConstants } from './UploadConstants';
import { UploadingQueue } from './UploadingQueue';
import { uriToPath } from './uriToPath';

const logger = createLogger('BackgroundUploader');

/** Clips that are being recorded or looked at, and so are in no queue yet. */
const protectedPaths: string[] = [];

export const generateFilePathForUploadingWithoutExtension = async () => {
  await storedFiles.makeFolder(UploadConstants.WORKING_DIRECTORY);
  return `${UploadConstants.WORKING_DIRECTORY}/${newUuid()}`;
};

export const createFakeReferenceToProtectFileFromDeletion = (uri: string) => {
  const path = uriToPath(uri);
  protectedPaths.push(path);
  storedFiles.claim(path).catch(logUnhandled('BackgroundUploader'));
};

export const deleteFakeReference = (uri: string) => {
  const index = protectedPaths.indexOf(uriToPath(uri));
  if (index >= 0) protectedPaths.splice(index, 1);
};

const isNeeded = (path: string) => {
  const queued = UploadingQueue.cachedQueue?.map(({ metadata }) => metadata) ?? [];
  const items = [...queued, ...LiveVideoReferences.getReferencedItems()];
  return protectedPaths.includes(path) || items.some(({ fileUri }) => uriToPath(fileUri) === path);
};

export const deleteUnreferencedLiveVideos = async () => {
  if (!UploadingQueue.isWhollyRead) return;
  const names = (await storedFiles.list(UploadConstants.WORKING_DIRECTORY)) ?? [];
  for (const name of names.filter((candidate) => candidate.endsWith('.mp4'))) {
    const path = `${UploadConstants.WORKING_DIRECTORY}/${name}`;
    if (isNeeded(path) || !(await storedFiles.claim(path))) continue;
    logger.info('Removing unreferenced video', { path });
    await storedFiles
      .remove(path)
      .catch((error: unknown) => logger.error('Error deleting unreferenced video', { error, path }));
  }
};
