import { ActivityType, failureStatus, getSignedS3UrlToUploadAudioFeedback, sendFeedback } from '@/core/api';
import type { WriteKeys } from '@/core/api/idempotency';
import { withSecondTry } from '@/core/api/withSecondTry';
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

/** By their keys. When a feedback's answer got lost, the server takes its repeat, but not its recording once more. */
const storedRecordings = new WeakSet<WriteKeys>();

function* deliver({ activityId, feedback, audioFile, audioMime, keys }: Sending): Generator<unknown, void, never> {
  if (audioFile && !storedRecordings.has(keys)) {
    yield* uploadRecording(activityId, audioFile, audioMime);
    storedRecordings.add(keys);
  }
  const sendWords = () => sendFeedback(ActivityType.FEEDBACK, activityId, feedback, Boolean(audioFile));
  yield* waitFor(() => keys.during(() => withSecondTry(sendWords)));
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
    // The refusal may be of the stored recording.
    if ((failureStatus(failure) ?? 500) < 500) storedRecordings.delete(action.keys);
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
