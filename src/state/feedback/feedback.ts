import { createReducer } from '@reduxjs/toolkit';
import { type FeedbackBookingRequest, setActivity } from '@/core/api';
import { apiRequest, defineAction } from '@/core/store';
import type { TransferProgress } from '@/core/transfer';
import type { AppState, DeferredAction } from '../types';

export const UPLOAD_VIDEO = 'UPLOAD_VIDEO';

type PickedVideo = { uri: string; type: string; fileSize?: number };

type FeedbackRequestWithFile = Omit<FeedbackBookingRequest, 'video' | 'uploadedVideoId' | 'uploadedVideoMimeType'> & {
  video: PickedVideo;
};

/** How far the uploads have come, by the address of the video: several forms may wait for theirs. */
type FeedbackState = { [uri: string]: TransferProgress };

const initialState: FeedbackState = {};

const uploading = defineAction<{ data: FeedbackRequestWithFile }>(UPLOAD_VIDEO);
const progressed = defineAction<{ uri: string; progress: TransferProgress }>('feedback/FEEDBACK_VIDEO_UPLOAD_PROGRESS');

/** Asks for feedback on a video that lies behind a link. */
export const activities = (request: FeedbackBookingRequest) => apiRequest([], () => setActivity(request));

/** Asks for feedback on a video file, which is uploaded first. That goes on when the form is left. */
export const uploadVideo = (data: FeedbackRequestWithFile): DeferredAction<void> & ReturnType<typeof uploading> => ({
  ...uploading({ data }),
  isDeferred: true,
});

export const publishFeedbackVideoUploadProgress = (uri: string, progress: TransferProgress) =>
  progressed({ uri, progress });

export const feedback = createReducer(initialState, (builder) => {
  builder
    .addCase(uploading, (state, { data }) => {
      delete state[data.video.uri];
    })
    .addCase(progressed, (state, { uri, progress }) => {
      state[uri] = progress;
    });
});

export const getFeedbackVideoUploadingProgress =
  (uri: string | undefined) =>
  ({ feedback }: AppState) =>
    uri === undefined ? undefined : feedback[uri];
