import { deleteRiderAnalysis } from '@/core/api';
import { createEventEmitter, createObservableValue } from '@/core/events';
import { createLogger, errorMessage, logUnhandled } from '@/core/log';
import type { TransferProgress } from '@/core/transfer';
import { AnalysesListDataSource } from '../AnalysesListDataSource';
import { cancelablePromise } from '../cancelablePromise';
import { deleteUnreferencedLiveVideos } from './clipFolder';
import { createAnalysisOfRide, isServerDown, processVideo, UploadErrors } from './processVideo';
import type { ItemOfType, UploadQueueEntry, UploadQueueItem } from './queueItem';
import { UploadConstants } from './UploadConstants';
import { UploadingNetworkStatus } from './UploadingNetworkStatus';
import { UploadingQueue } from './UploadingQueue';

const TAG = 'BackgroundUploader';
const logger = createLogger(TAG);

type CurrentUpload = UploadQueueEntry & { cancel(): void; progress: TransferProgress | null };

export const currentUpload = createObservableValue<CurrentUpload | null>(null);
export const uploadCompletedEmitter = createEventEmitter<UploadQueueItem>();

let mayRun = false;

/** A filmed ride gets its analysis at once, while another video may be on its way for minutes. */
type Lane = 'creation' | 'upload';

const runningLanes = new Set<Lane>();

const laneOf = ({ metadata }: UploadQueueEntry): Lane => (metadata.type === 'liveCreate' ? 'creation' : 'upload');

/** The payloads of filmed rides that the server has refused, until their next tries. */
const standingAside = new WeakSet<object>();

const headOf = (lane: Lane) =>
  UploadingQueue.getHead((entry) => laneOf(entry) === lane && !standingAside.has(entry.metadata.payload));

const waitForNetwork = (timeoutMillis = UploadConstants.NETWORK_TIMEOUT_MILLIS) => {
  UploadingNetworkStatus.setNetworkIsGone();
  return UploadingNetworkStatus.sleepUntilNetworkIsBack(timeoutMillis);
};

/** The waits before the next tries of videos over which the server has failed, by their items' payloads. */
const grownWaits = new WeakMap<object, number>();

const waitOf = ({ metadata }: UploadQueueEntry) =>
  grownWaits.get(metadata.payload) ?? UploadConstants.NETWORK_TIMEOUT_MILLIS;

/** Each try may send the whole video in vain. */
const growWaitOf = (failed: UploadQueueEntry) =>
  grownWaits.set(failed.metadata.payload, Math.min(2 * waitOf(failed), UploadConstants.LONGEST_WAIT_MILLIS));

const waitForServer = async (failed: UploadQueueEntry) => {
  const next = (await headOf(laneOf(failed))) ?? failed;
  const wait = waitOf(next);
  growWaitOf(failed);
  return waitForNetwork(wait);
};

/** There is no other copy of a filmed ride: it waits until its rider gives it up, and meanwhile the next one follows. */
const standAside = async (ride: UploadQueueEntry) => {
  const { payload } = ride.metadata;
  const comeBack = () => {
    standingAside.delete(payload);
    performQueueUploading();
  };
  standingAside.add(payload);
  UploadingNetworkStatus.sleepUntilNetworkIsBack(waitOf(ride)).then(comeBack).catch(logUnhandled(TAG));
  growWaitOf(ride);
  await UploadingQueue.requeue(ride);
};

const handleFailure = async (entry: UploadQueueEntry, error: unknown) => {
  const reason = errorMessage(error);
  if (reason === UploadErrors.CANCEL) return logger.trace('Uploading canceled', { entry });
  if (reason === UploadErrors.MISSING_FILE || reason === UploadErrors.REJECTED_BY_SERVER) {
    return UploadingQueue.remove(entry.metadataFile);
  }
  if (reason === UploadErrors.NETWORK) {
    logger.warn('Network error when processing queue');
    return waitForNetwork();
  }
  if (entry.metadata.type === 'liveCreate') {
    logger.error('A filmed ride got no analysis', { error, entry });
    return standAside(entry);
  }
  if (isServerDown(error)) {
    logger.warn('Server trouble when processing queue', { error, entry });
    // At the end, since the trouble may lie in this item alone.
    await UploadingQueue.requeue(entry, entry.metadata.attempts);
    return waitForServer(entry);
  }
  logger.error('Unexpected error when uploading video', { error, entry });
  if (entry.metadata.attempts >= UploadConstants.MAX_UPLOADING_ATTEMPTS) {
    logger.info('Removing video because max retries reached');
    return UploadingQueue.remove(entry.metadataFile);
  }
  if (!(await UploadingQueue.requeue(entry))) logger.trace('Uploading canceled', { entry });
};

const createAnalysis = async (entry: UploadQueueEntry, ride: ItemOfType<'liveCreate'>) => {
  try {
    const rest = await createAnalysisOfRide(ride);
    // Should a full phone not keep it, the next start makes the same analysis again.
    const isWanted = await UploadingQueue.replace(entry, rest).catch(logUnhandled(TAG));
    if (isWanted === false) await deleteRiderAnalysis(rest.payload.analysisId).catch(logUnhandled(TAG));
    else if (rest.type === 'liveVideoSync') AnalysesListDataSource.invalidate();
    performQueueUploading();
  } catch (error) {
    await handleFailure(entry, error);
  }
};

const sendVideo = async (entry: UploadQueueEntry) => {
  let isCanceled = false;
  const cancel = () => {
    isCanceled = true;
    processing.cancel();
    currentUpload.set(null);
  };
  const onProgress = (progress: TransferProgress | null) => {
    if (!isCanceled) currentUpload.set({ ...entry, cancel, progress });
  };
  const processing = cancelablePromise((token) => processVideo(entry.metadata, { token, onProgress }));
  onProgress(null);
  try {
    await processing;
    uploadCompletedEmitter.emitEvent(entry.metadata);
    await UploadingQueue.remove(entry.metadataFile);
  } catch (error) {
    // However a cancelled item ends, the queue is the business of whoever cancelled it.
    await handleFailure(entry, isCanceled ? new Error(UploadErrors.CANCEL) : error);
  } finally {
    currentUpload.set(null);
  }
};

const processQueueHead = (entry: UploadQueueEntry) =>
  entry.metadata.type === 'liveCreate' ? createAnalysis(entry, entry.metadata) : sendVideo(entry);

const workThrough = async (lane: Lane) => {
  runningLanes.add(lane);
  try {
    let head = await headOf(lane);
    while (head && mayRun) {
      await processQueueHead(head);
      head = await headOf(lane);
    }
  } catch (error) {
    logger.error('Queue processing error', { error });
  }
  runningLanes.delete(lane);
  await deleteUnreferencedLiveVideos();
};

/** A loop that runs already comes to every new item by itself. */
export const performQueueUploading = () => {
  for (const lane of ['creation', 'upload'] as const) {
    if (mayRun && !runningLanes.has(lane)) workThrough(lane).catch(logUnhandled(TAG));
  }
};

export const startRunner = () => {
  mayRun = true;
  // Ends a wait that the last sign-in left behind.
  UploadingNetworkStatus.setNetworkIsBack();
  performQueueUploading();
};

export const stopRunner = () => {
  mayRun = false;
  currentUpload.get()?.cancel();
};
