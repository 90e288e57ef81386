export { closeRatingSessionPopup, finish, saveRaingSession } from './afterLesson';
export { isOrientationPortrait, type LiveConnectionData, StreamName } from './participants';
export { getStreamParameters } from './streamParameters';
export {
  closeQuickBookPopup,
  getConnectToken,
  logStreamingQuality,
  mute,
  pause,
  setTrainerVideo,
  setWithCamera,
  startRecording,
  stopRecording,
  switchCamera,
  toggleRecordingToast,
  userConnected,
  userDisconnected,
} from './training';
