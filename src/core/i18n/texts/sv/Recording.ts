/*
 * Swedish texts for recorded sessions: the list and its empty state, deleting a session, saving
 * one to the camera roll, and the errors for failed recording or too little free space.
 */
import type { Recording as English } from '../en/Recording';
import type { TextsLike } from '../types';

/**
 * LEGAL_MESSAGE makes the user responsible for telling people in the background that recording is
 * going on, so a rewording has to keep that meaning.
 */
export const Recording: TextsLike<typeof English> = {
  LIVE: 'LIVE',
  LIST_TITLE: 'Inspelade videor',
  VIDEOS: 'Videor',
  NO_RECORDINGS_TEXT: 'Du har inga inspelade pass. Boka ett pass och skapa din första inspelning!',
  ERROR_TITLE: 'Inspelningsfel',
  ERROR_DESCRIPTION: 'Det går inte att spela in på grund av ett fel. Försök igen senare.',
  LEGAL_MESSAGE:
    'Observera att du ansvarar för att informera personer som syns i bakgrunden om att inspelning pågår. Mer information om hur Tovanik behandlar personuppgifter hittar du på vår webbplats.',
  DELETE_RECORDED_SESSION: 'Vill du verkligen ta bort det inspelade passet?',
  SAVE_CAMERA_ROLL: 'Din film sparas i kamerarullen. Observera att det kan ta ett par minuter att ladda ner den.',
  SAVE_CAMERA_ROLL_HEADER: 'Ladda ner',
  DOWNLOAD_STARTED: 'Laddar ner filen',
  CANCEL_DOWNLOAD: 'Avbryt nedladdning',
  NOT_ENOUGH_SPACE_TITLE: 'Inte tillräckligt med ledigt utrymme',
  NOT_ENOUGH_SPACE_BODY: 'Det finns inte tillräckligt med ledigt utrymme på din enhet',
};
