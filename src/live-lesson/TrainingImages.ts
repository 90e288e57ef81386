import {
  mdiAlertOutline,
  mdiCameraFlipOutline,
  mdiCloseCircleOutline,
  mdiMicrophone,
  mdiMicrophoneOff,
  mdiPauseCircle,
  mdiPauseCircleOutline,
  mdiPlayCircle,
  mdiRecordCircle,
  mdiStopCircleOutline,
  mdiSwapHorizontalCircleOutline,
} from '@mdi/js';

/** Paths for the kit's `Icon`. */
export const TrainingImages = {
  recordingOn: mdiRecordCircle,
  recordingOff: mdiPauseCircle,
  playImage: mdiPlayCircle,
  stopImage: mdiStopCircleOutline,
  pauseImage: mdiPauseCircleOutline,
  cancelImage: mdiCloseCircleOutline,
  mutedImage: mdiMicrophoneOff,
  unmutedImage: mdiMicrophone,
  changeModeImage: mdiSwapHorizontalCircleOutline,
  warning: mdiAlertOutline,
  cameraSwitch: mdiCameraFlipOutline,
} as const;
