export const Recording = {
  LIVE: 'LIVE',
  LIST_TITLE: 'Recorded videos',
  VIDEOS: 'Videos',
  NO_RECORDINGS_TEXT: "You don't have any recorded sessions. Book a session and create your first recording!",
  ERROR_TITLE: 'Recording error',
  ERROR_DESCRIPTION: 'Recording is not available due to error. Please try again later.',
  LEGAL_MESSAGE:
    "Please note that you are responsible for informing persons appearing in the background that recording is taking place. Further information about Tovanik's processing of personal data can be found on our website.",
  DELETE_RECORDED_SESSION: 'Are you sure you want to remove recorded session?',
  SAVE_CAMERA_ROLL:
    'Your movie will be saved to your camera roll. Please note that downloading may take a couple of minutes.',
  SAVE_CAMERA_ROLL_HEADER: 'Download',
  DOWNLOAD_STARTED: 'Downloading file',
  CANCEL_DOWNLOAD: 'Cancel Download',
  NOT_ENOUGH_SPACE_TITLE: 'Not enough free space',
  NOT_ENOUGH_SPACE_BODY: 'There is not enough free space on your device',
};
