export {
  getActivityForAudioFeedback,
  getActivityForAudioFeedbackError,
  getActivityForAudioFeedbackLoading,
  getFeedbackAudioUploadingProgress,
  getIsFeedbackAudioUploading,
  getIsFeedbackAudioUploadingFailed,
  loadActivityForAudioFeedback,
  uploadAudioFeedbackFile,
} from './audioFeedback';
export {
  activities,
  type FeedbackRequestWithFile,
  getFeedbackRequest,
  getFeedbackVideoUploadingProgress,
  type PickedVideo,
  uploadVideo,
} from './feedback';
export { connectFeedbackServices, type FeedbackServices } from './feedbackServices';
