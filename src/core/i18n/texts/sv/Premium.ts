/*
 * Swedish label for premium, a word Swedish uses unchanged.
 */
import type { Premium as English } from '../en/Premium';
import type { TextsLike } from '../types';

export const Premium: TextsLike<typeof English> = {
  PREMIUM: 'Premium',
};
