import { createSerialExecutor } from '@/core/events';
import { createLogger } from '@/core/log';
import { storedFiles } from '@/platform/stored-files';
import { isQueueItem, type UploadQueueEntry } from './queueItem';
import { UploadConstants } from './UploadConstants';
import { uriToPath } from './uriToPath';
import { presentAddressOf } from './videoFiles';

const logger = createLogger('UploadingQueue');

/** The runner may finish an item before its file is written: the deletion must not overtake the write. */
const inTurn = createSerialExecutor();

const parse = (text: string) => {
  const item: unknown = JSON.parse(text);
  if (!isQueueItem(item)) throw new SyntaxError('This is no queued upload');
  return item;
};

export const writeMetadataFile = ({ metadataFile, metadata }: UploadQueueEntry, failureMessage: string) =>
  inTurn(async () => {
    const text = JSON.stringify(metadata);
    try {
      await storedFiles.claim(metadataFile);
      await storedFiles.makeFolder(UploadConstants.WORKING_DIRECTORY);
      await storedFiles.writeText(metadataFile, text);
    } catch (error) {
      logger.error(failureMessage, { error, path: metadataFile, text });
      throw error;
    }
  });

export const deleteMetadataFile = (entry: Pick<UploadQueueEntry, 'metadataFile'>) =>
  inTurn(async () => {
    try {
      await storedFiles.remove(entry.metadataFile);
    } catch (error) {
      logger.error('Error deleting metadata file', { error, entry });
      throw error;
    }
  });

/**
 * Oldest first. A damaged file is deleted; one that only couldn't be read, or that another window of the browser is at
 * work on, stays for the next run.
 */
export const readMetadataFiles = async () => {
  const names = await storedFiles.list(UploadConstants.WORKING_DIRECTORY);
  if (!names) logger.trace("Working directory doesn't exist");
  const entries: UploadQueueEntry[] = [];
  const unread: string[] = [];

  for (const name of names?.filter((candidate) => candidate.endsWith('.json')) ?? []) {
    const metadataFile = `${UploadConstants.WORKING_DIRECTORY}/${name}`;
    try {
      if (!(await storedFiles.claim(metadataFile))) {
        unread.push(metadataFile);
        continue;
      }
      const item = parse(await storedFiles.readText(metadataFile));
      await storedFiles.claim(uriToPath(item.fileUri));
      entries.push({ metadataFile, metadata: { ...item, fileUri: await presentAddressOf(item.fileUri) } });
    } catch (error) {
      logger.error('Error reading metadata files from disk', { error, path: metadataFile });
      if (error instanceof SyntaxError)
        await deleteMetadataFile({ metadataFile }).catch(() => unread.push(metadataFile));
      else unread.push(metadataFile);
    }
  }
  entries.sort((one, other) => Date.parse(one.metadata.queuedDate) - Date.parse(other.metadata.queuedDate));
  return { entries, unread };
};
