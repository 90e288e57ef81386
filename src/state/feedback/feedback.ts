import { createReducer } from '@reduxjs/toolkit';
import { type ApiResponse, type FeedbackBookingRequest, setActivity } from '@/core/api';
import { defineAction, defineRequest } from '@/core/store';
import type { TransferProgress } from '@/core/transfer';
import { errorText } from '../errorText';
import type { AppState } from '../types';

export const UPLOAD_VIDEO = 'UPLOAD_VIDEO';

type PickedVideo = { uri: string; type: string; fileSize?: number };

type FeedbackRequestWithFile = Omit<FeedbackBookingRequest, 'video' | 'uploadedVideoId' | 'uploadedVideoMimeType'> & {
  video: PickedVideo;
};

type FeedbackState = {
  loading: boolean;
  /** A key of the texts or a code of the server. */
  error: string | null;
  progress: TransferProgress | null;
};

const initialState: FeedbackState = { loading: false, error: null, progress: null };

const sending = defineRequest<ApiResponse>('FEEDBACK');
const uploading = defineAction<{ data: FeedbackRequestWithFile }>(UPLOAD_VIDEO);
const uploadFailed = defineAction<{ error: string }>('UPLOAD_VIDEO_FAILED');
const progressed = defineAction<{ progress: TransferProgress }>('feedback/FEEDBACK_VIDEO_UPLOAD_PROGRESS');

/** Asks for feedback on a video that lies behind a link. */
export const activities = (request: FeedbackBookingRequest) => sending.send(() => setActivity(request));

/** Asks for feedback on a video file: the upload goes on in the background. */
export const uploadVideo = (data: FeedbackRequestWithFile) => uploading({ data });
export const uploadVideoSucceeded = defineAction('UPLOAD_VIDEO_SUCCESS');
export const uploadVideoFailed = (error: string) => uploadFailed({ error });
export const publishFeedbackVideoUploadProgress = (progress: TransferProgress) => progressed({ progress });

export const feedback = createReducer(initialState, (builder) => {
  const start = () => ({ ...initialState, loading: true });
  const end = () => initialState;
  builder
    .addCase(sending.requested, start)
    .addCase(uploading, start)
    .addCase(sending.succeeded, end)
    .addCase(uploadVideoSucceeded, end)
    .addCase(sending.failed, (_, { error }) => ({
      ...initialState,
      error: errorText(error, { fallback: 'General.SERVER_ERROR' }),
    }))
    .addCase(uploadFailed, (_, { error }) => ({ ...initialState, error }))
    .addCase(progressed, (state, { progress }) => {
      state.progress = progress;
    });
});

export const getFeedbackRequest = (state: AppState) => state.feedback;
export const getFeedbackVideoUploadingProgress = (state: AppState) => state.feedback.progress;
