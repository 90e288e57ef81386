/*
 * Swedish texts for entering a horse's feeding, with its time, kinds of feed, amounts and notes,
 * and for deleting it or leaving with unsaved edits.
 */
import type { DailyFeed as English } from '../en/DailyFeed';
import type { TextsLike } from '../types';

/**
 * Hay is worded as "Grovfoder", which means roughage in general and so is broader than the key.
 */
export const DailyFeed: TextsLike<typeof English> = {
  TIME_LABEL: 'Tid',
  TIME_PLACEHOLDER: 'Vilken tid?',
  WHAT_DOES_HORSE_EAT_PLACEHOLDER: 'Vad äter din häst?',
  ANYTHING_ELSE_PLACEHOLDER: 'Något mer?',
  AMOUNT_LABEL: 'Mängd',
  AMOUNT_PLACEHOLDER: 'Hur mycket?',
  HAY_LABEL: 'Grovfoder',
  HARD_FEED_LABEL: 'Kraftfoder',
  SUPPLEMENTS_LABEL: 'Fodertillskott',
  NOTES_LABEL: 'Anteckningar',
  NOTES_PLACEHOLDER: 'Är det något mer att tänka på vid utfodringen?',
  DELETE_FEED_TITLE: 'Vill du ta bort den här utfodringen?',
  DELETE_FEED_MESSAGE: 'Utfodringen kommer att tas bort från foderstaten.',
  UNSAVED_CHANGES_MESSAGE: 'Du har osparade ändringar. Vill du spara dem innan du lämnar sidan?',
};
