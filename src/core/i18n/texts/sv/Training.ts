/*
 * Supplies the Swedish wording around a training session: choosing its type, granting microphone
 * and camera access, joining, muting, testing the connection and consenting to recording. The
 * object is typed by the English dictionary, so its nested GDPR group must have the same shape as
 * there. A lookup walks the dotted key through these levels, for instance `Training.GDPR.TITLE`,
 * and yields the text found at the end.
 */
import type { Training as English } from '../en/Training';
import type { TextsLike } from '../types';

/**
 * TO_RECORD_THE_SESSION and BOOKING_INFO_TITLE each contain one line break, which counts as two
 * lines; the dictionary test expects the same number in English. GDPR.MESSAGE stops without a full
 * stop because its last sentence runs on into HERE, so the two must be translated together.
 * HOLD_TO_MUTE_OR_UNMUTE states 3 seconds as fixed words, not as a placeholder, so a different
 * holding time would need a new text.
 */
export const Training: TextsLike<typeof English> = {
  TRAINING_IS_PAUSED: 'Passet är pausat',
  CONTINUE_TRAINING: 'Fortsätt passet',
  FINISH_TRAINING: 'Avsluta passet',
  REQUEST_ACCESS_TO_MICROPHONE_AND_CAMERA: 'Åtkomst till mikrofonen och kameran',
  REQUEST_ACCESS_TO_MICROPHONE_AND_CAMERA_AND_CALLS: 'Åtkomst till mikrofonen, kameran och telefonens status',
  PLEASE_ALLOW_IF_YOU_WANT_TRAINING: 'Ge åtkomst för att kunna delta i en digital träning',
  TRADITIONAL_TRAINING: 'Face-to-face-träning',
  TRADITIONAL_TRAINING_DESCRIPTION: 'Boka ett traditionellt träningspass där du & tränaren ses på plats',
  DIGITAL_TRAINING: 'Digital träning',
  DIGITAL_TRAINING_DESCRIPTION: 'Boka ett digitalt träningspass där du och tränaren ses på Tovanik',
  FEEDBACK_ON_FILM: 'Videofeedback',
  FEEDBACK_ON_FILM_DESCRIPTION: 'Skicka en video från träning, dressyrprogram eller hoppbana',
  PENDING_STATE: 'Obesvarad',
  BOOKED_STATE: 'Bokad',
  BLOCKED_STATE: 'Blockerad',
  TO_RECORD_THE_SESSION: 'Spela in ditt pass\n– tryck på den röda knappen!',
  HOLD_TO_MUTE_OR_UNMUTE: 'Håll inne i 3 sekunder för att stänga av/slå på mikrofonen.',
  YOU_ARE_MUTED: 'Din mikrofon är avstängd. De andra kan inte höra dig.',
  BOOKING_INFO_TITLE: 'Boka alla typer av träningar här \n- snabbt & smidigt!',
  BOOKING_INFO_TEXT: 'Har du testat en digital träning än? Rid hemma och få hjälp av din tränare live, var ni än är.',
  CAMERA: 'Kamera',
  MICROPHONE: 'Mikrofon',
  CONNECTIVITY_TEST: 'Anslutningstest',
  JOIN_SESSION: 'ANSLUT TILL PASSET',
  CONNECTING_TO_SESSION: 'Ansluter...',
  MUTE: 'Stäng av',
  UNMUTE: 'Slå på',
  SWITCH: 'Byt',
  DETECTED_POOR_NETWORK: 'Din anslutning verkar vara dålig',
  DO_YOU_WANT_TAKE_CONNECTION_TEST:
    'Vill du göra ett anslutningstest så att vi kan felsöka problemet? Det tar högst en minut.',
  GDPR: {
    TITLE: 'Det här mötet kommer att spelas in',
    MESSAGE:
      'Observera att du ansvarar för att informera personer som syns i bakgrunden om att inspelning pågår. Genom att delta godkänner du att Hovtrygg, som håller i mötet, får ta del av de personuppgifter som du delar under och inför mötet. Läs mer om hur Hovtrygg hanterar dina uppgifter',
    HERE: 'här.',
    ACCEPT: 'Acceptera',
  },
};
