/*
 * Holds the Swedish wording of the trainer card, typed against the English one so that a missing
 * key fails type checking.
 */
import type { TrainerCard as English } from '../en/TrainerCard';
import type { TextsLike } from '../types';

/**
 * LIKES repeats the same words for `one` and `other` because a plural needs both forms: `t` takes
 * `one` for a count of 1 and `other` for the rest.
 */
export const TrainerCard: TextsLike<typeof English> = {
  TRAINING_45_MIN: 'Pass 45 min',
  MORE: 'till',
  NOT_AVAILABLE: 'Inte tillgänglig för nya elever',
  LIKES: { one: '%{count} gillar', other: '%{count} gillar' },
  FAVOURITE: 'Favorittränare',
};
