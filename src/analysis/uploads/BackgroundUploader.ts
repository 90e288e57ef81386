import { type Pace, postCreateRiderAnalysis, type TrackingMode, VideoSource } from '@/core/api';
import { SIGNED_OUT, TokenStore } from '@/core/api/tokens';
import { createSerialExecutor } from '@/core/events';
import { createLogger, errorMessage, logUnhandled } from '@/core/log';
import { AppStorage } from '@/core/storage';
import { getPaceName } from '../vocabulary';
import {
  createFakeReferenceToProtectFileFromDeletion,
  deleteFakeReference,
  deleteUnreferencedLiveVideos,
  generateFilePathForUploadingWithoutExtension,
} from './clipFolder';
import { UploadErrors } from './processVideo';
import type { Metrics, NewUpload } from './queueItem';
import { currentUpload, performQueueUploading, startRunner, stopRunner } from './queueRunner';
import { UploadingNetworkStatus } from './UploadingNetworkStatus';
import { UploadingQueue } from './UploadingQueue';
import { UploadingQueueView } from './UploadingQueueView';

const TAG = 'BackgroundUploader';
const logger = createLogger(TAG);

type Video = { videoUri: string; contentType: string; pace: Pace; trackingMode: TrackingMode };

/** The emptying of one person's queue ends before anything of the next person's goes in. */
const inTurn = createSerialExecutor();

/** Fails with "CANCEL" when the person has signed out meanwhile. */
const enqueue = (upload: NewUpload, isSamePerson: () => boolean) =>
  inTurn(async () => {
    if (!isSamePerson()) throw new Error(UploadErrors.CANCEL);
    // On a full phone the item's file can't be written, yet the item is queued and its video can leave.
    await UploadingQueue.enqueue(upload).finally(performQueueUploading);
  });

const isCancellation = (error: unknown) => [UploadErrors.CANCEL, SIGNED_OUT].includes(errorMessage(error));

const uploadSourceVideoForAnalysis = async (video: Video & { recordingDate: string | null }) => {
  const { videoUri, contentType, pace, recordingDate, trackingMode } = video;
  const isSamePerson = TokenStore.rememberSignIn();
  UploadingQueueView.enqueueOptimisticUploading();
  logger.trace('Video upload begin', { videoUri, contentType, pace });
  try {
    const analysis = {
      name: getPaceName(pace),
      videoSource: VideoSource.VIDEO_UPLOAD,
      pace,
      recordingDate,
      trackingMode,
    };
    const { analysisId } = await postCreateRiderAnalysis(analysis);
    UploadingNetworkStatus.setNetworkIsBack();
    const payload = { analysisId, trackingMode, contentType };
    await enqueue({ type: 'upload', fileUri: videoUri, payload }, isSamePerson);
  } catch (error) {
    if (isCancellation(error)) throw error;
    logger.error('Error adding uploaded video to the queue', { error, contentType, videoUri });
    UploadingQueueView.onOptimisticUploadingFailed();
    throw error;
  }
};

/** From here on the ride outlasts a restart. Its analysis is made when the server can be reached. */
const uploadLiveAnalysisVideo = async (clip: Video & { videoDurationMillis: number; metrics: Metrics | null }) => {
  const { videoUri, pace, trackingMode, videoDurationMillis, metrics } = clip;
  const payload = { name: getPaceName(pace), pace, trackingMode, metrics, videoDurationMillis };
  try {
    await enqueue({ type: 'liveCreate', fileUri: videoUri, payload }, TokenStore.rememberSignIn());
  } catch (error) {
    if (!isCancellation(error)) logger.error('Error adding live video to the queue', { error, videoUri });
    throw error;
  }
};

const cancel = async (metadataFile: string) => {
  const current = currentUpload.get();
  if (current?.metadataFile === metadataFile) current.cancel();
  await UploadingQueue.remove(metadataFile);
  await deleteUnreferencedLiveVideos();
};

const cancelAll = async () => {
  await UploadingQueue.removeAll();
  await deleteUnreferencedLiveVideos();
};

const takeOverQueue = async (userId: string) => {
  const owner = await AppStorage.getUploadsOwner();
  if (owner === userId) return;
  if (owner) await cancelAll().catch(logUnhandled(TAG));
  await AppStorage.setUploadsOwner(userId);
};

const onSignIn = (userId: string) => {
  const isSamePerson = TokenStore.rememberSignIn();
  inTurn(async () => {
    await takeOverQueue(userId);
    if (!isSamePerson()) return;
    UploadingQueueView.initialize();
    startRunner();
  }).catch(logUnhandled(TAG));
};

/** Until the next sign-in; the queue stays. */
const pause = () => {
  stopRunner();
  UploadingQueueView.cleanup();
};

const onSignOut = () => {
  pause();
  inTurn(cancelAll).catch(logUnhandled(TAG));
};

/** Brings the videos of analyses to the server, one at a time, through lost connections and restarts. */
export const BackgroundUploader = {
  onSignIn,
  pause,
  onSignOut,
  uploadSourceVideoForAnalysis,
  uploadLiveAnalysisVideo,
  cancel,
  generateFilePathForUploadingWithoutExtension,
  createFakeReferenceToProtectFileFromDeletion,
  deleteFakeReference,
};
