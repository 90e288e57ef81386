/*
 * Swedish texts for recording spoken feedback on a video and sending it with or without the voice.
 * They cover the recorder's start, pause and restart states, microphone access, transfer failures,
 * and the questions asked before discarding or sending.
 */
import type { AudioFeedback as English } from '../en/AudioFeedback';
import type { TextsLike } from '../types';

/**
 * The two longer sending confirmations differ in what the rider will get: one says the video comes
 * with the recorded voice, the other warns that no voice was recorded. The \n in each puts the
 * consequence on its own line.
 */
export const AudioFeedback: TextsLike<typeof English> = {
  YOUR_FEEDBACK: 'Din feedback',
  FINISH_AUDIO_RECORDING: 'Skicka röst- och textfeedback',
  FINISH_WITHOUT_AUDIO: 'Skicka endast textfeedback',
  AUDIO_UPLOADING_MESSAGE: 'Ljudet laddas upp. Stäng inte appen',
  CANT_UPLOAD_AUDIO: 'Ljudet kunde inte laddas upp. Kontrollera att du är ansluten till internet och försök igen.',
  INVALID_VIDEO_FILE: 'Videon kunde inte laddas ner. Kontrollera att du är ansluten till internet och försök igen.',
  TAP_TO_START_RECORDING: 'Tryck på knappen för att spela in din röst',
  TAP_TO_CONTINUE_RECORDING: 'Inspelningen är pausad. Tryck på knappen för att fortsätta',
  TAP_TO_RESTART_RECORDING: 'Ljudet är sparat. Du kan lyssna på din feedback eller börja om.',
  NEED_TO_ALLOW_MICROPHONE: 'Du kan inte spela in din röst utan åtkomst till mikrofonen.',
  CONFIRM_DISCARDING: 'Släng inspelningen?',
  DO_YOU_WANT_RECORD_AGAIN: 'Vill du verkligen slänga din röstinspelning och börja om?',
  RECORD: 'Spela in',
  PAUSE: 'Pausa',
  STOP: 'Stoppa',
  PLAY: 'Spela upp',
  FULL_SCREEN: 'Helskärm',
  LEAVE_FULL_SCREEN: 'Lämna helskärm',
  DISCARD: 'Släng',
  CONFIRM_SENDING_FEEDBACK: 'Skicka feedback?',
  CONFIRM_SENDING_VOICE_FEEDBACK:
    'Vill du verkligen skicka din röstfeedback?\nRyttaren kommer att kunna se videon med din inspelade röst till.',
  CONFIRM_SENDING_TEXT_FEEDBACK:
    'Du har inte spelat in någon röstfeedback.\nRyttaren kommer bara att se textfeedbacken. Vill du skicka den ändå?',
};
