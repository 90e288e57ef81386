/*
 * Swedish labels for a receipt and its total.
 */
import type { Receipt as English } from '../en/Receipt';
import type { TextsLike } from '../types';

export const Receipt: TextsLike<typeof English> = {
  TOTAL: 'Totalt',
  RECEIPT: 'Kvitto',
};
