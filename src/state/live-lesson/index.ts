export { closeRatingSessionPopup, finish, saveRaingSession } from './afterLesson';
export { CameraPosition, isOrientationPortrait, type LiveConnectionData, StreamName } from './participants';
export {
  GET_STREAM_PARAMETERS,
  GET_STREAM_PARAMETERS_FAILED,
  GET_STREAM_PARAMETERS_SUCCESS,
  getStreamParameters,
  getStreamParametersError,
  getStreamParametersSuccess,
} from './streamParameters';
export {
  CHECK_ACTIVITY_IN_WEEK_EXISTS,
  CHECK_ACTIVITY_IN_WEEK_EXISTS_FAILED,
  CHECK_ACTIVITY_IN_WEEK_EXISTS_SUCCESS,
  closeQuickBookPopup,
  FINISH,
  GET_NEXT_WEEK_TIMESLOT,
  GET_NEXT_WEEK_TIMESLOT_FAILED,
  GET_NEXT_WEEK_TIMESLOT_SUCCESS,
  getConnectToken,
  type LiveLessonState,
  LOG_STREAMING_QUALITY_METRICS,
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
