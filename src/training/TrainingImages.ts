import { mdiCloseCircleOutline, mdiPauseCircle, mdiPlayCircle, mdiRecordCircle, mdiStopCircleOutline } from '@mdi/js';

/** Paths for the kit's `Icon`. */
export const TrainingImages = {
  recordingOn: mdiRecordCircle,
  recordingOff: mdiPauseCircle,
  playImage: mdiPlayCircle,
  stopImage: mdiStopCircleOutline,
  cancelImage: mdiCloseCircleOutline,
} as const;
