/*
 * Swedish explanations shown when asking for notification or calendar access. Each permission has
 * one title and several reasons, chosen by what the user is doing, and NOT_NOW sits outside both
 * groups as a common way to decline.
 */
import type { PermissionRationale as English } from '../en/PermissionRationale';
import type { TextsLike } from '../types';

/**
 * The insurance variants change the nouns: they speak of customers and meetings where the others
 * speak of riders, trainers and training. In GENERAL the asterisk after the first sentence points
 * to the note below the blank line, so both marks have to stay or go together.
 */
export const PermissionRationale: TextsLike<typeof English> = {
  NOT_NOW: 'Inte nu',
  PN: {
    TITLE: 'Aktivera aviseringar',
    GENERAL:
      'Aktivera push-meddelanden och få omedelbara uppdateringar när du inte använder Tovanik*. Inaktivera aviseringar under din profil när som helst.\n\n*Observera att dina anpassade påminnelser kräver den här funktionen.',
    ANALYTICS_UPLOAD: 'Aktivera push-meddelanden för att få aviseringar när resultaten är klara.',
    DIARY_REMINDER: 'Påminnelser fungerar inte om inte aviseringar är aktiverade. Vill du slå på dem nu?',
    BOOKING: 'Aktivera push-meddelanden och få omedelbart meddelande när tränaren svarar på din bokningsförfrågan.',
    PROPOSAL: 'Aktivera push-aviseringar och få omedelbart meddelande när ryttaren svarar på ditt bokningsförslag.',
    PROPOSAL_INSURANCE:
      'Aktivera push-aviseringar och få omedelbart meddelande när kunden svarar på ditt mötesförslag.',
  },
  CALENDAR: {
    TITLE: 'Aktivera Kalender',
    BOOKING:
      'Missa inte träningen. Ge kalenderåtkomst för Tovanik för att synkronisera träningsevenemang med din telefon.',
    BOOKING_INSURANCE:
      'Missa inte mötet. Ge kalenderåtkomst för Tovanik för att synkronisera möteshändelser med din telefon.',
  },
};
