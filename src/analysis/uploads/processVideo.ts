import {
  failureStatus,
  failureText,
  isPassingRefusal,
  postAnalysisVideoUploaded,
  postBeginUploadRiderAnalysis,
  postBeginUploadRiderSourceVideo,
  postCreateRiderAnalysis,
  postMarkAnalysisReady,
  postNotifyRiderSourceVideoUploaded,
  TrackingMode,
  VideoSource,
} from '@/core/api';
import { WriteKeys } from '@/core/api/idempotency';
import { dateToYyyyMmDd } from '@/core/format';
import { createLogger, errorMessage } from '@/core/log';
import { type TransferProgress, uploadFileWithProgress } from '@/core/transfer';
import { files } from '@/platform/files';
import { storedFiles } from '@/platform/stored-files';
import { AnalysesListDataSource } from '../AnalysesListDataSource';
import type { CancellationToken } from '../cancelablePromise';
import type { ItemOfType, NewUpload, UploadQueueItem } from './queueItem';
import { UploadConstants } from './UploadConstants';
import { UploadingNetworkStatus } from './UploadingNetworkStatus';
import { uriToPath } from './uriToPath';

const logger = createLogger('BackgroundUploader');

/** The messages of the errors that `processVideo` throws. */
export const UploadErrors = {
  CANCEL: 'CANCEL',
  MISSING_FILE: 'MISSING_FILE',
  NETWORK: 'NETWORK',
  REJECTED_BY_SERVER: 'REJECTED_BY_SERVER',
} as const;

/** A storage's answers to a link that has run out. Any other refusal is meant for the video. */
const OLD_LINK_STATUSES = [400, 403];

class StorageFailure extends Error {
  constructor(
    message: string,
    /** None when the transfer broke off. */
    readonly status?: number,
  ) {
    super(message);
  }
}

/** A failure worth waiting out. A 401 gets this far only when the token could not be renewed. */
export const isServerDown = (error: unknown) => {
  const isOfStorage = error instanceof StorageFailure;
  const status = isOfStorage ? error.status : failureStatus(error);
  return status === undefined ? isOfStorage : isPassingRefusal(status);
};

type Course = { token: CancellationToken; onProgress(progress: TransferProgress): void };
type VideoOfAnalysis = ItemOfType<'upload' | 'liveVideoSync' | 'live'>;

const reachServer = async <Answer>(call: Promise<Answer>) => {
  try {
    const answer = await call;
    UploadingNetworkStatus.setNetworkIsBack();
    return answer;
  } catch (error) {
    throw failureStatus(error) === undefined ? new Error(UploadErrors.NETWORK) : error;
  }
};

const explainTransferFailure = async (error: unknown, fileUri: string, uploadUrl: string) => {
  if (errorMessage(error) === 'canceled') return new Error(UploadErrors.CANCEL);
  // Whoever has the link may write the file, and a phone names it in its failure.
  const message = errorMessage(error).replaceAll(uploadUrl, '***');
  logger.error('Unhandled error when uploading live tracking', { message });
  // Not the network's fault for sure: some servers hang up on a file that they don't want.
  return (await files.isReadable(fileUri)) ? new StorageFailure(message) : new Error("The video can't be read");
};

const transfer = async ({ type, fileUri, payload }: VideoOfAnalysis, uploadUrl: string, course: Course) => {
  const { token, onProgress } = course;
  token.throwIfCanceled();
  const headers = { 'Content-Type': payload.contentType };
  const request = { httpMethod: 'PUT', uploadUrl, headers, fileUrl: fileUri, isPatient: true } as const;
  const startedAt = Date.now();
  const upload = uploadFileWithProgress({ ...request, onProgress });
  const stopListening = token.onCancel(upload.cancel);
  const { status } = await upload
    .catch(async (error: unknown) => {
      throw await explainTransferFailure(error, fileUri, uploadUrl);
    })
    .finally(stopListening);
  token.throwIfCanceled();
  if (status === 200) return;
  const message = `${type === 'upload' ? 'GCP' : 'S3'} returned not 200 OK`;
  logger.error(message, { status });
  // After a break an iPhone begins anew by itself, hours later if need be, with a link that has run out.
  const isOldLink =
    OLD_LINK_STATUSES.includes(status) && Date.now() - startedAt > UploadConstants.SHORTEST_LINK_LIFE_MILLIS;
  throw new StorageFailure(message, isOldLink ? undefined : status);
};

const deleteClip = (fileUri: string) => {
  logger.trace('Deleting video file', { fileUri });
  return storedFiles
    .remove(uriToPath(fileUri))
    .catch((error: unknown) => logger.error('Failed to delete live video', { error, fileUri }));
};

const sendForAnalysis = async (item: ItemOfType<'upload'>, course: Course) => {
  const { analysisId, contentType } = item.payload;
  logger.trace('Begin selected video uploading', { analysisId });
  course.token.throwIfCanceled();
  const { uploadUrl } = await reachServer(postBeginUploadRiderSourceVideo(analysisId, { contentType }));
  await transfer(item, uploadUrl, course);
  return () => postNotifyRiderSourceVideoUploaded(analysisId);
};

const askForClipLink = async ({ fileUri, payload: { analysisId, contentType } }: VideoOfAnalysis) => {
  try {
    return await reachServer(postBeginUploadRiderAnalysis(analysisId, { contentType }));
  } catch (error) {
    if (failureText(error) !== 'INVALID_ANALYSIS_STATE') throw error;
    await deleteClip(fileUri);
    throw new Error(UploadErrors.REJECTED_BY_SERVER);
  }
};

const sendMeasuredClip = async (item: ItemOfType<'liveVideoSync' | 'live'>, course: Course) => {
  const { analysisId, contentType, videoDurationMillis, trackingMode = TrackingMode.RIDER } = item.payload;
  logger.trace('Begin live video uploading', item.payload);
  course.token.throwIfCanceled();
  const { uploadUrl, publicUrl } = await askForClipLink(item);
  await transfer(item, uploadUrl, course);
  logger.trace('Uploading finished successfully');
  const fileSize = String(await storedFiles.size(uriToPath(item.fileUri)));
  const video = { contentType, fileSize, durationMillis: videoDurationMillis, publicUrl };
  return async () => {
    if (item.type === 'live') {
      logger.trace('Reporting compatibility live analysis uploading completed');
      await postMarkAnalysisReady(analysisId, trackingMode, { metrics: item.payload.metrics, videoMetadata: video });
      await deleteClip(item.fileUri);
    } else {
      logger.trace('Reporting live analysis uploading completed');
      await postAnalysisVideoUploaded(analysisId, trackingMode, { analysisVideo: video });
    }
  };
};

type Report = () => Promise<unknown>;

/** The reports that the server has yet to get of videos that are uploaded already, by their items' payloads. */
const openReports = new WeakMap<object, Report>();

const sendAndReport = async ({ type, payload }: VideoOfAnalysis, send: () => Promise<Report>) => {
  const report = openReports.get(payload) ?? (await send());
  openReports.set(payload, report);
  try {
    await reachServer(report());
  } catch (error) {
    // Only after a refusal is the video sent again: a gigabyte for each lost report would cost the rider dearly.
    if (failureStatus(error) !== undefined && !isServerDown(error)) openReports.delete(payload);
    throw error;
  }
  // The analysis of any other video has been in no list until now.
  AnalysesListDataSource.invalidate(type === 'liveVideoSync' ? { invalidateIds: [payload.analysisId] } : undefined);
};

const checkVideo = async (item: UploadQueueItem) => {
  if (await files.exists(item.fileUri)) return;
  logger.error("Uploadable file doesn't exist", { item });
  throw new Error(UploadErrors.MISSING_FILE);
};

/** One try at one item. An item of an unknown type counts as done. */
export const processVideo = async (item: UploadQueueItem, course: Course) => {
  await checkVideo(item);
  if (item.type === 'upload') await sendAndReport(item, () => sendForAnalysis(item, course));
  else if (item.type === 'liveVideoSync' || item.type === 'live') {
    await sendAndReport(item, () => sendMeasuredClip(item, course));
  }
};

/** One try at making the analysis of a filmed ride. Gives what is left to send. */
export const createAnalysisOfRide = async (
  item: ItemOfType<'liveCreate'>,
): Promise<Exclude<NewUpload, { type: 'liveCreate' }>> => {
  await checkVideo(item);
  const { fileUri, createdDate, payload } = item;
  const { name, pace, trackingMode, metrics, videoDurationMillis } = payload;
  const analysis = {
    videoSource: VideoSource.LIVE_TRACKING,
    name,
    pace,
    trackingMode,
    recordingDate: dateToYyyyMmDd(createdDate),
    ...(metrics && { metrics }),
  };
  // The answer may get lost, and the app end before the next try. The clip's own name is the key of them all.
  const keys = new WriteKeys(fileUri.slice(fileUri.lastIndexOf('/') + 1));
  const { analysisId } = await reachServer(keys.during(() => postCreateRiderAnalysis(analysis)));
  const ofAnalysis = { analysisId, trackingMode, contentType: 'video/mp4' };
  if (!metrics) return { type: 'upload', fileUri, payload: ofAnalysis };
  return { type: 'liveVideoSync', fileUri, payload: { ...ofAnalysis, videoDurationMillis } };
};
