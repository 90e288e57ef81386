import { createEventEmitter } from '@/core/events';
import { createLogger, logUnhandled } from '@/core/log';
import { holdFile } from '@/core/transfer/heldFiles';
import { files } from '@/platform/files';
import { storedFiles } from '@/platform/stored-files';
import { newUuid } from '@/platform/uuid';
import { LiveVideoReferences } from './LiveVideoReferences';
import { deleteMetadataFile, readMetadataFiles, writeMetadataFile } from './metadataFiles';
import type { NewUpload, UploadQueueEntry, UploadQueueItem } from './queueItem';
import { UploadConstants } from './UploadConstants';
import { uriToPath } from './uriToPath';
import { isClip } from './videoFiles';

const TAG = 'UploadingQueue';
const logger = createLogger(TAG);

const queueUpdatedEvent = createEventEmitter<UploadQueueEntry[]>();
let cachedQueue: UploadQueueEntry[] | null = null;
let loading: Promise<void> | null = null;
let unreadFiles: string[] = [];
/** By metadata file. */
const cacheHolds = new Map<string, () => void>();

const queued = () => cachedQueue ?? [];
const without = (metadataFile: string) => queued().filter((entry) => entry.metadataFile !== metadataFile);
const usesVideo = (uri: string) => queued().some(({ metadata }) => metadata.fileUri === uri);

const publish = (queue: UploadQueueEntry[]) => {
  cachedQueue = queue;
  queueUpdatedEvent.emitEvent(queue);
};

const handleItemHasNoReferences = (analysisId: string, item: UploadQueueItem) => {
  if (usesVideo(item.fileUri)) return;
  logger.trace('Deleting unreferenced live video', { analysisId });
  storedFiles
    .remove(uriToPath(item.fileUri))
    .catch((error: unknown) => logger.error('Error deleting unreferenced file', { error, item, analysisId }));
};

const holdVideo = ({ metadataFile, metadata }: UploadQueueEntry) => {
  if (metadata.type === 'liveVideoSync') {
    LiveVideoReferences.registerItem(metadata.payload.analysisId, metadata, handleItemHasNoReferences);
    LiveVideoReferences.acquireReference(metadata.payload.analysisId);
  } else if (!isClip(metadata.fileUri)) {
    cacheHolds.set(metadataFile, holdFile(metadata.fileUri));
  }
};

const releaseVideo = ({ metadataFile, metadata }: UploadQueueEntry) => {
  if (metadata.type === 'liveVideoSync') LiveVideoReferences.releaseReference(metadata.payload.analysisId);
  const releaseHold = cacheHolds.get(metadataFile);
  if (!releaseHold) return;
  cacheHolds.delete(metadataFile);
  releaseHold();
  if (!usesVideo(metadata.fileUri)) files.forget(metadata.fileUri).catch(logUnhandled(TAG));
};

const readFolder = async () => {
  const { entries, unread } = await readMetadataFiles();
  logger.trace('Read folder content', { entries });
  unreadFiles = unread;
  entries.forEach(holdVideo);
  publish(entries);
};

const load = () => {
  loading ??= readFolder().catch((error: unknown) => {
    loading = null;
    throw error;
  });
  return loading;
};

/** The videos that have yet to reach the server. Each change goes to memory first, to the listeners next, to the disk last. */
export const UploadingQueue = {
  queueUpdatedEvent,

  get cachedQueue() {
    return cachedQueue;
  },

  /** Until then, any clip in the folder may be one that waits for its upload. */
  get isWhollyRead() {
    return cachedQueue !== null && unreadFiles.length === 0;
  },

  async getQueue() {
    await load();
    return queued();
  },

  /** The first of those that `isWanted` picks. */
  getHead: async (isWanted: (entry: UploadQueueEntry) => boolean) => (await UploadingQueue.getQueue()).find(isWanted),

  async enqueue(upload: NewUpload) {
    logger.trace('New file in queue', upload);
    await load();
    const now = new Date().toISOString();
    const entry = {
      metadataFile: `${UploadConstants.WORKING_DIRECTORY}/${newUuid()}.json`,
      metadata: { ...upload, queuedDate: now, createdDate: now, attempts: 0 },
    };
    holdVideo(entry);
    publish([...queued(), entry]);
    await writeMetadataFile(entry, 'Error creating metadata file');
  },

  async remove(metadataFile: string) {
    logger.trace('Removing file from queue', { metadataFile });
    await load();
    const entry = queued().find((candidate) => candidate.metadataFile === metadataFile);
    if (!entry) return logger.warn('Attempted to remove not queued uploading', { metadataFile });
    publish(without(metadataFile));
    await deleteMetadataFile(entry);
    releaseVideo(entry);
  },

  async removeAll() {
    logger.trace('Clearing uploading queue');
    await load();
    const entries = queued();
    publish([]);
    for (const entry of entries) {
      await deleteMetadataFile(entry);
      releaseVideo(entry);
    }
    for (const metadataFile of unreadFiles) await deleteMetadataFile({ metadataFile });
    unreadFiles = [];
  },

  /**
   * What is left to do for the entry, in its file and at the end. An entry that has left the queue meanwhile stays out:
   * gives false.
   */
  async replace({ metadataFile, metadata: { createdDate } }: UploadQueueEntry, rest: NewUpload) {
    logger.trace('Next step of a file in queue', rest);
    await load();
    const others = without(metadataFile);
    if (others.length === queued().length) return false;
    const queuedDate = new Date().toISOString();
    const entry = { metadataFile, metadata: { ...rest, queuedDate, createdDate, attempts: 0 } };
    holdVideo(entry);
    publish([...others, entry]);
    await writeMetadataFile(entry, 'Error updating metadata file');
    return true;
  },

  /** To the end. An entry that has left the queue meanwhile stays out: gives false. */
  async requeue(entry: UploadQueueEntry, attempts = entry.metadata.attempts + 1) {
    logger.trace('Adding file to the end of the queue', { entry });
    await load();
    const { metadataFile, metadata } = entry;
    const others = without(metadataFile);
    if (others.length === queued().length) return false;
    const queuedDate = new Date().toISOString();
    const requeued = { metadataFile, metadata: { ...metadata, queuedDate, attempts } };
    publish([...others, requeued]);
    await writeMetadataFile(requeued, 'Error updating metadata file');
    return true;
  },
};
