/*
 * Swedish texts for asking a trainer for feedback on a video, given as a link or an upload. They
 * cover hints for the message, transfer progress, and errors about links, files, formats and
 * length.
 */
import type { Feedback as English } from '../en/Feedback';
import type { TextsLike } from '../types';

/**
 * Keep %{trainerName} and %{formatsList} spelled as they are when rewording, since they mark where
 * values are filled in.
 */
export const Feedback: TextsLike<typeof English> = {
  FEEDBACK_LAST: 'ÖNSKAR FEEDBACK SENAST',
  LINK: 'LÄNKA TILL DIN VIDEO',
  NOT_VALID_URL: 'Länken är ogiltig.',
  VIDEO: 'Video',
  OR: 'ELLER',
  UPLOAD_VIDEO: 'Ladda upp video',
  MESSAGE_TEMPLATE:
    '• Information om länken, t.ex. lösenord\n• Vad bör tränaren veta om dig och din häst?\n• Vad vill du ha feedback på?',
  VIDEO_UPLOADING_MESSAGE: 'Videon laddas upp. Vänta lite.',
  ERROR_MESSAGE: 'Något gick fel när din förfrågan om feedback skulle skapas',
  VIDEO_NOT_SENT_TITLE: 'Videon skickades inte',
  VIDEO_NOT_SENT_MESSAGE:
    'Din video till %{trainerName} hann inte laddas upp, och ditt meddelande skickades inte. Skicka dem igen.',
  UPLOADED_VIDEO_IS_CORRUPT: 'Videofilen verkar vara ogiltig eller går inte att öppna.',
  TIME_LEFT: 'tid kvar',
  NETWORK_SPEED: 'hastighet',
  VIDEO_DOWNLOADED: 'Videon har laddats ner',
  VIDEO_SIZE_LIMIT: 'Din video kan vara högst 15 minuter lång.',
  FORBIDDEN_VIDEO_FORMAT_ERROR: 'Endast filmer i %{formatsList} är tillåtna.',
};
