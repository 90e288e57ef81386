import {
  ActivityStatus,
  ActivityType,
  getActivityByTypeAndId,
  getSignedS3UrlToUploadAudioFeedback,
  sendFeedback,
} from '@/core/api';
import { createLogger, describeFailure } from '@/core/log';
import { putAction, waitFor } from '@/core/store';
import { uploadFileWithProgressActionCreator } from '@/core/transfer';
import { invalidateActivities, trainerActivities } from '../activities';
import { latestUntilSignOut } from '../latestUntilSignOut';
import {
  publishFeedbackAudioUploadProgress,
  UPLOAD_AUDIO_FEEDBACK_FILE,
  type uploadAudioFeedbackFile,
  uploadingAudioFailed,
  uploadingAudioStarted,
  uploadingAudioSucceded,
} from './audioFeedback';
import { feedbackServices } from './feedbackServices';

type Sending = ReturnType<typeof uploadAudioFeedbackFile>;

const log = createLogger('Audio feedback');

function* uploadRecording(activityId: string, file: string, mime: string): Generator<unknown, void, never> {
  yield* putAction(uploadingAudioStarted());
  const { uploadUrl } = yield* waitFor(() => getSignedS3UrlToUploadAudioFeedback(activityId, mime));
  log.trace('Got url');
  const { status } = yield* uploadFileWithProgressActionCreator({
    httpMethod: 'PUT',
    uploadUrl,
    headers: { 'Content-Type': mime },
    fileUrl: file,
    progressActionCreator: publishFeedbackAudioUploadProgress,
  });
  log.trace('Uploaded audio', { uploadResponseCode: status });
  if (status !== 200) throw new Error('S3 returned not OK response.');
}

const wasDelivered = ({ activityId, feedback }: Sending) =>
  getActivityByTypeAndId(ActivityType.FEEDBACK, activityId).then(
    (activity) => activity.status === ActivityStatus.FINISHED && (activity.feedback ?? '') === feedback,
    () => false,
  );

function* deliver(sending: Sending): Generator<unknown, void, never> {
  const { activityId, feedback, audioFile, audioMime } = sending;
  try {
    if (audioFile) yield* uploadRecording(activityId, audioFile, audioMime);
    yield* waitFor(() => sendFeedback(ActivityType.FEEDBACK, activityId, feedback, Boolean(audioFile)));
  } catch (failure) {
    // Perhaps only the answer got lost. The server takes no second recording then, and each further try would fail.
    if (!(yield* waitFor(() => wasDelivered(sending)))) throw failure;
  }
}

function* send(action: Sending): Generator<unknown, void, never> {
  const { activityId, audioFile, audioMime } = action;
  const audioIncluded = Boolean(audioFile);
  log.trace('Begin', { activityId, audioIncluded, audioMime });
  try {
    yield* deliver(action);
    yield* putAction(invalidateActivities());
    yield* putAction(trainerActivities.showFeedbackSent());
    log.trace('End');
    if (audioIncluded) yield* putAction(uploadingAudioSucceded());
    feedbackServices().leaveAudioFeedback(activityId);
  } catch (failure) {
    log.error('Failed', describeFailure(failure));
    yield* putAction(uploadingAudioFailed());
    if (!(yield* waitFor(() => feedbackServices().isAudioFeedbackWantedAgain(activityId)))) return;
    // Clears the failure; this run is the one that goes on.
    yield* putAction(action);
    yield* send(action);
  }
}

export const audioFeedbackUpload = latestUntilSignOut(
  UPLOAD_AUDIO_FEEDBACK_FILE,
  send,
  (running, next) => running.activityId === next.activityId,
);
