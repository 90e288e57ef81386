import { createReducer } from '@reduxjs/toolkit';
import { type ActivityRecord, ActivityType, getActivityByTypeAndId } from '@/core/api';
import { WriteKeys } from '@/core/api/idempotency';
import { defineAction, defineRequest } from '@/core/store';
import type { TransferProgress } from '@/core/transfer';
import { trackPart } from '../trackPart';
import type { AppState } from '../types';

export const UPLOAD_AUDIO_FEEDBACK_FILE = 'UPLOAD_AUDIO_FEEDBACK_FILE';

type AudioFeedbackState = {
  feedback: { data: ActivityRecord | null; loading: boolean; error: boolean };
  audioUploading: {
    loading: boolean;
    error: boolean;
    progress: TransferProgress | null;
    /** The activity whose feedback was sent last, so that a failure shows on that one's screen only. */
    activityId: string | null;
  };
};

const initialState: AudioFeedbackState = {
  feedback: { data: null, loading: false, error: false },
  audioUploading: { loading: false, error: false, progress: null, activityId: null },
};

const loadingActivity = defineRequest<ActivityRecord>('LOAD_ACTIIVITY_FOR_AUDIO_FEEDBACK').inPart(
  'activityForAudioFeedback',
);

type FeedbackSending = {
  activityId: string;
  feedback: string;
  /** Null when the trainer has recorded nothing. */
  audioFile: string | null;
  audioMime: string;
  /** Other ones for each recording. */
  keys: WriteKeys;
};

const sending = defineAction<FeedbackSending>(UPLOAD_AUDIO_FEEDBACK_FILE);
const progressed = defineAction<{ progress: TransferProgress }>('audio-feedback/PUBLISH_AUDIO_UPLOAD_PROGRESS');

export const loadActivityForAudioFeedback = (activityId: string) =>
  loadingActivity.send(() => getActivityByTypeAndId(ActivityType.FEEDBACK, activityId));

/** Sends written feedback and, when something was recorded, the recording: both go on in the background. */
export const uploadAudioFeedbackFile = (
  activityId: string,
  feedback: string,
  audioFile: string | null,
  audioMime: string,
  keys = new WriteKeys(),
) => sending({ activityId, feedback, audioFile, audioMime, keys });

export const uploadingAudioStarted = defineAction('UPLOADING_AUDIO_FEEDBACK_STARTED');
export const uploadingAudioSucceded = defineAction('UPLOADING_AUDIO_FEEDBACK_SUCCESS');
export const uploadingAudioFailed = defineAction('UPLOADING_AUDIO_FEEDBACK_FAILED');
export const publishFeedbackAudioUploadProgress = (progress: TransferProgress) => progressed({ progress });

export const audioFeedback = createReducer(initialState, (builder) => {
  trackPart(builder, loadingActivity, (state) => state.feedback, {
    requested: (loaded) => {
      loaded.data = null;
    },
    succeeded: (loaded, { result }) => {
      loaded.data = result;
    },
  });
  builder
    .addCase(sending, (state, { activityId }) => {
      // It ends an upload for another activity, which then tells nothing more.
      if (activityId === state.audioUploading.activityId) state.audioUploading.error = false;
      else state.audioUploading = { ...initialState.audioUploading, activityId };
    })
    .addCase(uploadingAudioStarted, ({ audioUploading }) => {
      Object.assign(audioUploading, { loading: true, error: false, progress: null });
    })
    .addCase(uploadingAudioSucceded, ({ audioUploading }) => {
      audioUploading.loading = false;
    })
    .addCase(uploadingAudioFailed, ({ audioUploading }) => {
      audioUploading.loading = false;
      audioUploading.error = true;
    })
    .addCase(progressed, ({ audioUploading }, { progress }) => {
      audioUploading.progress = progress;
    });
});

export const getActivityForAudioFeedback = (state: AppState) => state.audioFeedback.feedback.data;
export const getActivityForAudioFeedbackLoading = (state: AppState) => state.audioFeedback.feedback.loading;
export const getActivityForAudioFeedbackError = (state: AppState) => state.audioFeedback.feedback.error;
export const getIsFeedbackAudioUploading = (state: AppState) => state.audioFeedback.audioUploading.loading;
export const getFeedbackAudioUploadingProgress = (state: AppState) => state.audioFeedback.audioUploading.progress;
export const getIsFeedbackAudioUploadingFailed =
  (activityId: string | undefined) =>
  ({ audioFeedback: { audioUploading } }: AppState) =>
    audioUploading.error && audioUploading.activityId === activityId;
