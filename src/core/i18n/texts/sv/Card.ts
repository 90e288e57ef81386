/*
 * Swedish captions for the holder and expiry of a payment card.
 */
import type { Card as English } from '../en/Card';
import type { TextsLike } from '../types';

export const Card: TextsLike<typeof English> = {
  CARD_HOLDER: 'KORTINNEHAVARE',
  EXPIRES: 'UTGÅR',
};
