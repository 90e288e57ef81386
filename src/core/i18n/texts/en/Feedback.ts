export const Feedback = {
  FEEDBACK_LAST: 'WISH FEEDBACK LATEST',
  LINK: 'PLEASE LINK TO YOUR VIDEO',
  NOT_VALID_URL: 'URL is invalid.',
  VIDEO: 'Video',
  OR: 'OR',
  UPLOAD_VIDEO: 'Upload video',
  MESSAGE_TEMPLATE:
    '• Information about the link, such as its password\n• What should the trainer know about you and your horse?\n• What would you like feedback on?',
  VIDEO_UPLOADING_MESSAGE: 'Video is being uploaded. Please wait.',
  ERROR_MESSAGE: 'Error occured during feedback creation',
  VIDEO_NOT_SENT_TITLE: 'Video not sent',
  VIDEO_NOT_SENT_MESSAGE:
    'Your video to %{trainerName} was not fully uploaded, and your message was not sent. Please send them again.',
  UPLOADED_VIDEO_IS_CORRUPT: 'The video file seems to be invalid or inaccessible.',
  TIME_LEFT: 'time left',
  NETWORK_SPEED: 'speed',
  VIDEO_DOWNLOADED: 'Video is downloaded successfully',
  VIDEO_SIZE_LIMIT: 'Your video can be a maximum of 15 minutes.',
  FORBIDDEN_VIDEO_FORMAT_ERROR: 'Only %{formatsList} video formats are supported.',
};
