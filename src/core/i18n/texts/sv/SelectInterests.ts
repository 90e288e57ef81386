/*
 * Swedish texts for the screen that asks a new user what to do next, with one title for each
 * suggested activity.
 */
import type { SelectInterests as English } from '../en/SelectInterests';
import type { TextsLike } from '../types';

/**
 * The <circle> tags in TITLE are markup around "vilja göra?", so both must stay in place when the
 * sentence is reworded.
 */
export const SelectInterests: TextsLike<typeof English> = {
  TITLE: 'Nu är du igång, vad mer skulle du <circle>vilja göra?</circle>',
  SUBTITLE: 'Välj bland alternativen nedan:',
  LOG_PLAN_ACTIVITIES_CARD_TITE: 'Planera och logga aktiviteter',
  TRACK_GPS_CARD_TITE: 'Spåra dina ritter med GPS',
  KORVANE_ANALYTICS: 'Analysera och förbättra min sits',
  DIGITAL_TRAINING_CARD_TITE: 'Digital träning',
  GATHER_KNOWLEDGE_CARD_TITE: 'Titta på webbinarier och videor',
  ADD_MORE_HORSE_INFO_CARD_TITE: 'Lägg till mer info om din häst',
};
