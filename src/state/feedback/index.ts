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
export { activities, getFeedbackVideoUploadingProgress, uploadVideo } from './feedback';
export { connectFeedbackServices } from './feedbackServices';
