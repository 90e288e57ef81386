/*
 * Swedish texts for adding a trainer to the favourites and removing one.
 */
import type { Favourites as English } from '../en/Favourites';
import type { TextsLike } from '../types';

/**
 * TRAINER_REMOVED is in the future tense, so it announces a removal, while TRAINER_ADDED reports
 * something already done.
 */
export const Favourites: TextsLike<typeof English> = {
  TRAINER_ADDED: 'Tränare tillagd i ”Mina favorittränare”',
  DETAILS: 'INFORMATION',
  TRAINER_REMOVED: "Tränaren kommer att tas bort från listan 'Favorittränare'",
  CANCEL: 'AVBRYT',
  TRAINER_ADDED_DESCRIPTION:
    "You can quickly book a training or veiw a trainer's profile on 'Hem' page and 'Favourites' as well.",
};
