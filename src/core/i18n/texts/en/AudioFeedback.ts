export const AudioFeedback = {
  YOUR_FEEDBACK: 'Your feedback',
  FINISH_AUDIO_RECORDING: 'Send voice & text feedbacks',
  FINISH_WITHOUT_AUDIO: 'Send text feedback only',
  AUDIO_UPLOADING_MESSAGE: "Audio is uploading. Please, don't close the application",
  CANT_UPLOAD_AUDIO: "Could not upload the audio. Make sure you're connected to the Internet and please try again.",
  INVALID_VIDEO_FILE: "Could not download the video. Make sure you're connected to the Internet and please try again.",
  TAP_TO_START_RECORDING: 'Tap the button to start recording your voice',
  TAP_TO_CONTINUE_RECORDING: 'Recording is paused. Tap the button to continue',
  TAP_TO_RESTART_RECORDING: 'The audio is saved. You can preview the feedback or start over.',
  NEED_TO_ALLOW_MICROPHONE: 'You cannot record the voice without the microphone permission.',
  CONFIRM_DISCARDING: 'Confirm discarding',
  DO_YOU_WANT_RECORD_AGAIN: 'Are you sure you want to discard your voice recording and start over?',
  DISCARD: 'Discard',
  CONFIRM_SENDING_FEEDBACK: 'Confirm sending feedback',
  CONFIRM_SENDING_VOICE_FEEDBACK:
    'Do you really want to send your voice feedback?\nThe rider will be able to watch the video with the recorded voice over it.',
  CONFIRM_SENDING_TEXT_FEEDBACK:
    "You haven't recorded your voice feedback.\nThe rider will see only the text feedback. Are you sure you want to send it anyway?",
};
