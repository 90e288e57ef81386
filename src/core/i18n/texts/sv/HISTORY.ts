/*
 * Swedish prompts asking for a period and a valid email address.
 */
import type { HISTORY as English } from '../en/HISTORY';
import type { TextsLike } from '../types';

export const HISTORY: TextsLike<typeof English> = {
  EMPTY_LENGTH: 'Ange önskad period',
  EMPTY_MAIL: 'Ange en korrekt e-postadress',
};
