import { failureStatus, failureText, getSignedS3UrlToUploadVideoForFeedback, setActivity } from '@/core/api';
import { WriteKeys } from '@/core/api/idempotency';
import { createLogger, describeFailure, logUnhandled } from '@/core/log';
import { askServer, putAction, waitFor } from '@/core/store';
import { uploadFileWithProgressActionCreator } from '@/core/transfer';
import { files } from '@/platform/files';
import { invalidateActivities } from '../activities/activity';
import { latestUntilSignOut } from '../latestUntilSignOut';
import {
  publishFeedbackVideoUploadProgress,
  UPLOAD_VIDEO,
  uploadVideo,
  uploadVideoFailed,
  uploadVideoSucceeded,
} from './feedback';
import { feedbackServices } from './feedbackServices';

const log = createLogger('Feedback');

type Video = ReturnType<typeof uploadVideo>['data']['video'];

/** Videos whose request failed. Sent again, it must be the same request: the server may have carried out the first. */
const storedVideos = new WeakMap<Video, { id: string; keys: WriteKeys }>();

function* storeVideo(video: Video): Generator<unknown, string, never> {
  const { uploadUrl, uploadedVideoId } = yield* askServer(() => getSignedS3UrlToUploadVideoForFeedback(video.type));
  const { status } = yield* uploadFileWithProgressActionCreator({
    httpMethod: 'PUT',
    uploadUrl,
    headers: { 'Content-Type': video.type },
    fileUrl: video.uri,
    isPatient: true,
    progressActionCreator: publishFeedbackVideoUploadProgress,
  });
  log.trace('Uploading request is finished');
  if (status !== 200) throw new Error('S3 returned not 200 OK response.');
  return uploadedVideoId;
}

function* sendRequest({ data }: ReturnType<typeof uploadVideo>): Generator<unknown, void, never> {
  const { video, ...request } = data;
  const stored = storedVideos.get(video) ?? { id: yield* storeVideo(video), keys: new WriteKeys() };
  storedVideos.set(video, stored);
  const booking = { ...request, uploadedVideoId: stored.id, uploadedVideoMimeType: video.type };
  yield* askServer(() => stored.keys.during(() => setActivity(booking)));
  yield* putAction(invalidateActivities());
  yield* waitFor(feedbackServices().showRequestSent);
  feedbackServices().openActivities();
}

function* upload(action: ReturnType<typeof uploadVideo>): Generator<unknown, void, never> {
  const { type, fileSize = 0 } = action.data.video;
  log.trace('Uploading video', { type, fileSize });
  if (!(fileSize > 0)) {
    log.warn('Video size is zero bytes');
    yield* putAction(uploadVideoFailed('Feedback.UPLOADED_VIDEO_IS_CORRUPT'));
    return;
  }
  try {
    yield* sendRequest(action);
    yield* putAction(uploadVideoSucceeded());
    files.forget(action.data.video.uri).catch(logUnhandled('Feedback'));
  } catch (failure) {
    const errorCode = failureText(failure) || 'Feedback.ERROR_MESSAGE';
    // The refusal may be of the stored video.
    if ((failureStatus(failure) ?? 500) < 500) storedVideos.delete(action.data.video);
    log.error('Failure', { errorCode, ...describeFailure(failure) });
    yield* putAction(uploadVideoFailed(errorCode));
    if (yield* waitFor(feedbackServices().isRequestWantedAgain)) yield* putAction(uploadVideo(action.data));
  }
}

export const feedbackVideoUpload = latestUntilSignOut(UPLOAD_VIDEO, upload);
